import { readConsoleCode } from "./readConsoleCode";

test.each([
  ["VDP7F31A2-617725", "VDP7F31A2"],
  ["VDP7F31A2-617725 -more", "VDP7F31A2"],
  ["VDP7F31A2-6177251234", undefined],
  ["VDP7F31A2-toString", undefined],
  ["VDP7F31A2", undefined],
  ["-617725", undefined],
])("the door phone in the code %j: %s", (text, deviceUid) => {
  expect(readConsoleCode(text)?.deviceUid).toBe(deviceUid);
});
