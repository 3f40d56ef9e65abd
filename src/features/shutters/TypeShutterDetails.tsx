import { SchedulesBlock } from "@/capabilities/scheduling/pages";
import type { DetailsProps } from "@/device/contract";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import { useObject } from "@/device/useObject";
import { shutter } from "./kind";
import { TypeShutter } from "./TypeShutter";

export function TypeShutterDetails({ itemId }: DetailsProps) {
  const uObject = useObject(itemId);
  return (
    <>
      <WidgetWrapperInDetails>
        <TypeShutter uObject={uObject} />
      </WidgetWrapperInDetails>
      <SchedulesBlock itemId={itemId} slots={shutter.tasks.slots} />
    </>
  );
}
