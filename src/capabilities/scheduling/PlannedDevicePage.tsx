import type { DetailsProps, Widget } from "@/device/contract";
import type { DeviceKind } from "@/device/kind";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import type { TaskPlan } from "@/device/tasks/plan";
import { useObject } from "@/device/useObject";
import { SchedulesBlock } from "./rows/SchedulesBlock";

interface PlannedDevicePageProps extends DetailsProps {
  kind: Pick<DeviceKind, "isUsableOffline"> & { card: Widget; tasks: TaskPlan };
}

/** The page of a device whose kind has no special page: its card, and what is planned for it. */
export function PlannedDevicePage({ itemId, kind }: PlannedDevicePageProps) {
  const uObject = useObject(itemId);
  return (
    <>
      <WidgetWrapperInDetails connected={kind.isUsableOffline || uObject.isPresent}>
        <kind.card itemId={itemId} uObject={uObject} />
      </WidgetWrapperInDetails>
      <SchedulesBlock itemId={itemId} slots={kind.tasks.slots} />
    </>
  );
}
