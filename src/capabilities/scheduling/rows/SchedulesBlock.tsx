import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import type { TaskSlot } from "@/device/tasks/plan";
import { useMyTools } from "@/device/useMyTools";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { useAppSelector } from "@/store/hooks";
import { getObjectRuntimeDatas } from "@/store/selectors";
import { setTaskActivated, shownSwitch } from "../tasks/setTaskActivated";
import { DelayTaskInfos } from "./DelayTaskInfos";
import { ScheduleTaskInfos } from "./ScheduleTaskInfos";
import { useDeviceTasks } from "./useDeviceTasks";

interface SchedulesBlockProps {
  itemId: RecordId;
  /** Which tasks the device has, as its kind declares them. */
  slots: readonly TaskSlot[];
}

/** The planned tasks of a device, for its page. Each can be switched off, and opens its editor. */
export function SchedulesBlock({ itemId, slots }: SchedulesBlockProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const { navigateToSchedule, navigateToDelay } = useMyTools();
  const tasks = useDeviceTasks(itemId, slots);
  const shown = useAppSelector((state) => getObjectRuntimeDatas(state, itemId));

  return slots.map(({ type, name, title: titleOf, associatedAction }) => {
    const stored = tasks[name];
    if (!stored) return null;
    const task = { ...stored, activated: shownSwitch(shown, stored.name) ?? stored.activated };
    const title = titleOf(t);
    const onToggle = (isActivated: boolean) => void setTaskActivated(itemId, task.name, isActivated);
    const row = { title, task, onToggle };
    return type === "Delay" ? (
      <DelayTaskInfos key={name} {...row} onEdit={() => navigateToDelay(itemId, task, title, navigation)} />
    ) : (
      <ScheduleTaskInfos
        key={name}
        {...row}
        onEdit={() => navigateToSchedule(itemId, task, title, navigation, associatedAction)}
      />
    );
  });
}
