import { settings } from "@/config/settings";
import type { TextTable } from "../types";

export const ratingTexts_en = {
  RATING_QUESTION: "Do you like the Kyvo app?",
  GREAT: "Great, thank you!",
  HELP_US: "Help us by rating us on the stores",
  GO_STORE: "Rate the app",
  ANSWER_LATER: "Answer later",
  ANDROID_BUNDLE_ID: settings.storeId,
  RATINGS_FORM_URL: settings.pages.feedback,
  RATING_0: "M&$!#%",
  RATING_1: "Normal",
  RATING_2: "Brilliant",
} satisfies TextTable;
