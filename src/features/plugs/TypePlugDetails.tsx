import { SchedulesBlock } from "@/capabilities/scheduling/pages";
import type { DetailsProps } from "@/device/contract";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import { ToggleOnOffComp } from "@/device/switchCard/ToggleOnOffComp";
import { useObject } from "@/device/useObject";
import { plug } from "./kind";

export function TypePlugDetails({ itemId }: DetailsProps) {
  const uObject = useObject(itemId);
  return (
    <>
      <WidgetWrapperInDetails connected={uObject.connected}>
        <ToggleOnOffComp itemId={itemId} uObject={uObject} />
      </WidgetWrapperInDetails>
      <SchedulesBlock itemId={itemId} slots={plug.tasks.slots} />
    </>
  );
}
