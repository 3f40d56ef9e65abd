import type { StoredObject } from "@/records/types";
import { isHalfInstalled } from "./onboardingStatuses";

test.each([
  [{ __user_installing: "1" }, false, true],
  [{ __user_installing: "1" }, true, false],
  [{ __user_installing: "0" }, false, false],
  [{ on_boarding: "wifi_ok", __user_never_learnt: "1" }, true, true],
  // The gate was taught at its board, or by a phone that never got to report it.
  [{ __user_never_learnt: "1", board_model: "QVN-438101", board_error: "0" }, true, false],
  [{ __user_never_learnt: "1", board_model: "QVN-438101", board_error: "70" }, true, true],
  // A gate goes online for the customer service before it has learnt its way.
  [{ on_boarding: "on_boarding" }, true, true],
  [{ on_boarding: "on_boarding", board_model: "QVN-438101", board_error: "70" }, true, true],
  // The cloud has never heard how far this gate's installation came.
  [{ on_boarding: "on_boarding", board_model: "QVN-438101", board_error: "0" }, true, false],
])("a gate with %j, online: %s, is half installed: %s", (statusDictionary, connected, isHalf) => {
  expect(isHalfInstalled({ statusDictionary, connected } as unknown as StoredObject)).toBe(isHalf);
});
