import { callWindow } from "../web/callWindow";
import type { CallActivity } from "./types";

export const callActivity: CallActivity = {
  currentName: async () => (callWindow.isOpen() ? "CustomActivity" : "MainActivity"),
  finish: callWindow.finish,
};
