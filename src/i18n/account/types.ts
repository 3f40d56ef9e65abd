import type { Translated } from "../types";
import type { accountTexts_en } from "./en";

/** Remote assistance speaks French and English. */
type RemoteAssistanceKey =
  | "DELETE_MOBILE_CONFIRM"
  | "ALLOW_ASS_ACCESS_TITLE"
  | "ALLOW_ASS_ACCESS_BODY"
  | "AGREE"
  | "ASS_ACCESS_TERMINATED_TITLE"
  | "ASS_ACCESS_TERMINATED_BODY"
  | "ASS_ACCESS_CANCELED_TITLE"
  | "ASS_ACCESS_CANCELED_BODY";

/** The texts that Italian, German and Spanish phones have in their own language. */
export type AccountTexts = Translated<Omit<typeof accountTexts_en, RemoteAssistanceKey>>;
