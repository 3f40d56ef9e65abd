import { settings } from "@/config/settings";
import type { TextTable } from "../types";

export const ratingTexts_fr = {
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
} satisfies TextTable;
