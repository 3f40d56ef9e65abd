import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { ratingTexts_en } from "./en";

export const ratingTexts_de: Translated<typeof ratingTexts_en> = {
  RATING_QUESTION: "Gefällt Ihnen die Kyvo-App?",
  GREAT: "Prima, danke!",
  HELP_US: "Helfen Sie uns mit einer Bewertung im App-Store",
  GO_STORE: "App bewerten",
  ANSWER_LATER: "Später antworten",
  ANDROID_BUNDLE_ID: settings.storeId,
  RATINGS_FORM_URL: settings.pages.feedback,
  RATING_0: "M&$!#%",
  RATING_1: "Normal",
  RATING_2: "Genial",
};
