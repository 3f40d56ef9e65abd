import type { DetailsProps, Widget } from "@/device/contract";
import type { DeviceKind } from "@/device/kind";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import type { TaskPlan } from "@/device/tasks/plan";
import { useObject } from "@/device/useObject";
import { SchedulesBlock } from "./rows/SchedulesBlock";

interface PlannedDevicePageProps extends DetailsProps {
  kind: Pick<DeviceKind, "isUsableOffline"> & { card: Widget; tasks: TaskPlan };
  /** A group counts as offline with the member that it shows. */
  isGroupOfflineWithFirst?: boolean;
}

/** The page of a device that needs no other: what its card has, and what is planned for it. */
export function PlannedDevicePage({ itemId, kind, isGroupOfflineWithFirst }: PlannedDevicePageProps) {
  const uObject = useObject(itemId);
  const { connected } = (isGroupOfflineWithFirst && uObject.widgetReferenceDatas) || uObject;
  return (
    <>
      <WidgetWrapperInDetails connected={kind.isUsableOffline || connected}>
        <kind.card itemId={itemId} uObject={uObject} />
      </WidgetWrapperInDetails>
      <SchedulesBlock itemId={itemId} slots={kind.tasks.slots} />
    </>
  );
}
