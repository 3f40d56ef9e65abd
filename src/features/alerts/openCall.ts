import type { CallPayload, CallRouteParams } from "@/capabilities/doorCalls";
import { openProductDetails } from "@/shell/navigation/openProductDetails";
import { timeOf } from "./kinds/ringMarks";
import { answerRing } from "./kinds/rings";

/** Opens the call screen of the door that rings. */
export function openCall(call: CallPayload) {
  const { objectId, image, picture } = call;
  answerRing(call);
  const origin = call.origin as string | undefined;
  const id = Number(objectId);
  const shownImage = image ?? picture;
  openProductDetails({
    itemId: id,
    ring: true,
    caller: "VDP",
    id,
    origin,
    sentTime: timeOf(call),
    callAccepted: origin !== "cold-start",
    message: call,
    ...(shownImage && { image: shownImage }),
  } satisfies CallRouteParams);
}
