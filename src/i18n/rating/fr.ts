import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { ratingTexts_en } from "./en";

export const ratingTexts_fr: Translated<typeof ratingTexts_en> = {
  RATING_QUESTION: "Aimez-vous l'application Kyvo ?",
  GREAT: "Super c’est noté !",
  HELP_US: "Aidez-nous en nous notant sur les stores",
  GO_STORE: "Aller noter",
  ANSWER_LATER: "Répondre plus tard",
  ANDROID_BUNDLE_ID: settings.storeId,
  RATINGS_FORM_URL: settings.pages.feedback,
  RATING_0: "M&$!#%",
  RATING_1: "Normal",
  RATING_2: "Génial",
};
