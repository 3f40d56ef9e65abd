import { RING_TIME } from "@/capabilities/doorCalls";
import { stageOfRing } from "./ringStage";

const now = 1_700_000_000_000;

test.each([
  ["no ring", "idle", {}],
  ["an old ring that was answered in the app", "live", { ring: true, sentTime: now - 2 * RING_TIME }],
  [
    "a ring that was answered from its notification in time",
    "live",
    { ring: true, origin: "background", callAccepted: true, sentTime: now - RING_TIME + 1 },
  ],
  [
    "a ring that was answered from its notification too late",
    "past",
    { ring: true, origin: "background", callAccepted: true, sentTime: now - RING_TIME },
  ],
  [
    "a ring whose notification was only pressed",
    "incoming",
    { ring: true, origin: "cold-start", callAccepted: false },
  ],
])("%s leads to the stage %s", (_, stage, ring) => {
  expect(stageOfRing(ring, now)).toBe(stage);
});
