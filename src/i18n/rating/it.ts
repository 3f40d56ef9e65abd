import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { ratingTexts_en } from "./en";

export const ratingTexts_it: Translated<typeof ratingTexts_en> = {
  RATING_QUESTION: "Ti piace l’app Kyvo?",
  GREAT: "Ottimo, grazie!",
  HELP_US: "Aiutaci con una valutazione nello store",
  GO_STORE: "Valuta l’app",
  ANSWER_LATER: "Rispondi più tardi",
  ANDROID_BUNDLE_ID: settings.storeId,
  RATINGS_FORM_URL: settings.pages.feedback,
  RATING_0: "M&$!#%",
  RATING_1: "Normale",
  RATING_2: "Geniale",
};
