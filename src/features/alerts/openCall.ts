import type { CallPayload, CallRouteParams } from "@/capabilities/doorCalls";
import { openProductDetails } from "@/shell/navigation/openProductDetails";
import { timeAtHome } from "@/timing";
import { timeOf } from "./kinds/ringMarks";
import { answerRing } from "./kinds/rings";

/** How long the app may take to open the call after the answer, in ms. It may have to start for it. */
const OPENING_TIME = 30_000;

/** Opens the call screen of the door that rings. */
export function openCall(call: CallPayload) {
  const { objectId, image, picture, ringsUntil } = call;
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
    ...(ringsUntil && { callableUntil: timeAtHome(Number(ringsUntil)) + OPENING_TIME }),
    callAccepted: origin !== "cold-start",
    message: call,
    ...(shownImage && { image: shownImage }),
  } satisfies CallRouteParams);
}
