import { SchedulesBlock } from "@/capabilities/scheduling/pages";
import type { DetailsProps } from "@/device/contract";
import { WidgetWrapperInDetails } from "@/device/page/WidgetWrapperInDetails";
import { useObject } from "@/device/useObject";
import { gateModule } from "./kind";
import { TypeSentrix } from "./TypeSentrix";

export function TypeSentrixDetails({ itemId }: DetailsProps) {
  const uObject = useObject(itemId);
  return (
    <>
      <WidgetWrapperInDetails>
        <TypeSentrix uObject={uObject} />
      </WidgetWrapperInDetails>
      <SchedulesBlock itemId={itemId} slots={gateModule.tasks.slots} />
    </>
  );
}
