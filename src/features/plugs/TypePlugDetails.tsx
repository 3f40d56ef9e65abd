import type { DetailsProps } from "@/device/contract";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import { useObject } from "@/device/useObject";
import { SchedulesBlock, switchSlots } from "@/features/scheduling/pages";
import { TypePlug } from "./TypePlug";

export function TypePlugDetails({ itemId }: DetailsProps) {
  const uObject = useObject(itemId);
  return (
    <>
      <WidgetWrapperInDetails connected={uObject.connected}>
        <TypePlug itemId={itemId} uObject={uObject} />
      </WidgetWrapperInDetails>
      <SchedulesBlock itemId={itemId} slots={switchSlots} />
    </>
  );
}
