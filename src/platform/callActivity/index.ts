import { requireOptionalNativeModule } from "expo";
import { pause } from "@/timing";
import type { CallActivity } from "./types";

/** The project's own native module, in `modules/call-activity`. iOS has one window and no such module. */
const native = requireOptionalNativeModule<CallActivity>("CallActivity");

export const callActivity: CallActivity = {
  isInFront: () => native?.isInFront() ?? false,
  wait: (milliseconds) => native?.wait(milliseconds) ?? pause(milliseconds),
  finish: () => native?.finish(),
  openSettings: () => native?.openSettings(),
};
