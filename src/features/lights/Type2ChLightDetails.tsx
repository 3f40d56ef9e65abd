import { SchedulesBlock } from "@/capabilities/scheduling/pages";
import type { DetailsProps } from "@/device/contract";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import { useObject } from "@/device/useObject";
import { twoChannelLight } from "./kind";
import { Type2ChLight } from "./Type2ChLight";

/** The page of a module with two lights. */
export function Type2ChLightDetails({ itemId }: DetailsProps) {
  const uObject = useObject(itemId);
  return (
    <>
      <WidgetWrapperInDetails connected={uObject.widgetReferenceDatas?.connected}>
        <Type2ChLight uObject={uObject} />
      </WidgetWrapperInDetails>
      <SchedulesBlock itemId={itemId} slots={twoChannelLight.tasks.slots} />
    </>
  );
}
