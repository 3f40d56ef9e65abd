import { settings } from "@/config/settings";
import type { ratingTexts_fr } from "../rating/fr";
import type { Registration, Translated } from "../types";

const en: Translated<typeof ratingTexts_fr> = {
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
};

export const ratingCompletions: Registration = { namespace: "rating", texts: { en } };
