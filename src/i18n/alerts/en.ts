/*
 * Holds the English alert texts and, through its type, serves as the model that the other
 * languages' tables are typed against.
 */
import type { TextTable } from "../types";

/**
 * With satisfies, the table is checked against TextTable but keeps its own inferred type, so
 * typeof still carries these exact keys for the translations. An annotation would make typeof give
 * plain TextTable. FULL_SCREEN_BODY tells users what they allow, including that a locked phone can
 * open the door and gate; keep that warning when rewording.
 */
export const alertsTexts_en = {
  ANSWER_NOT_SENT: "Your answer wasn’t sent",
  ACCESS_NOT_OPEN: "Customer service has no access to your account yet.",
  ACCESS_MAY_BE_OPEN: "Customer service may still have access to your account.",
  TRY_AGAIN: "Try again",
  MORE: "{{count}} more alert",
  MORE_plural: "{{count}} more alerts",
  FULL_SCREEN_TITLE: "Visitors on the locked phone",
  FULL_SCREEN_BODY:
    "When somebody rings, Kyvo can show the visitor over the lock screen, so that you answer at once. Whoever holds the locked phone can then open the door and the gate, too. Your phone asks you to allow it.",
  FULL_SCREEN_RIGHTS:
    "On the next page, let Kyvo show on the lock screen and open windows from the background.",
  FULL_SCREEN_SETTINGS: "Open the settings",
} satisfies TextTable;
