import { stageOfRing } from "./ringStage";

const now = 1_700_000_000_000;

test.each([
  [{}, "idle"],
  [{ ring: true, sentTime: now - 60_000 }, "live"],
  [{ ring: true, origin: "background", callAccepted: true, sentTime: now - 29_999 }, "live"],
  [{ ring: true, origin: "cold-start", callAccepted: false }, "incoming"],
  [{ ring: true, origin: "background", callAccepted: true, sentTime: now - 30_000 }, "past"],
])("the ring %j leads to the stage %s", (ring, stage) => {
  expect(stageOfRing(ring, now)).toBe(stage);
});
