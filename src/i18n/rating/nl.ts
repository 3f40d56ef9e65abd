import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { ratingTexts_en } from "./en";

export const ratingTexts_nl: Translated<typeof ratingTexts_en> = {
  RATING_QUESTION: "Bevalt de Kyvo-app je?",
  GREAT: "Geweldig, bedankt!",
  HELP_US: "Help ons met een beoordeling in de appstore",
  GO_STORE: "App beoordelen",
  ANSWER_LATER: "Later antwoorden",
  ANDROID_BUNDLE_ID: settings.storeId,
  RATINGS_FORM_URL: settings.pages.feedback,
  RATING_0: "M&$!#%",
  RATING_1: "Gewoon",
  RATING_2: "Fantastisch",
};
