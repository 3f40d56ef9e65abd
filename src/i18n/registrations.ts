import { motorCompletions } from "./completions/motor";
import { motorErrors, motorGuide, motorQuestionnaire } from "./motor";
import type { Registration } from "./types";

/**
 * Every table of the app, in order. Where two registrations of a namespace hold the same key in the same
 * language, the later text is shown.
 */
export const registrations: readonly Registration[] = [
  motorGuide,
  motorErrors,
  motorQuestionnaire,
  motorCompletions,
];
