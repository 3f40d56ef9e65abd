import { RING_TIME } from "@/capabilities/doorCalls";
import { stageOfRing } from "./ringStage";

const now = 1_700_000_000_000;

test.each([
  [{}, "idle"],
  [{ ring: true, sentTime: now - 2 * RING_TIME }, "live"],
  [{ ring: true, origin: "background", callAccepted: true, sentTime: now - RING_TIME + 1 }, "live"],
  [{ ring: true, origin: "cold-start", callAccepted: false }, "incoming"],
  [{ ring: true, origin: "background", callAccepted: true, sentTime: now - RING_TIME }, "past"],
])("the ring %j leads to the stage %s", (ring, stage) => {
  expect(stageOfRing(ring, now)).toBe(stage);
});
