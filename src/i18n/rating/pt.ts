import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { ratingTexts_en } from "./en";

export const ratingTexts_pt: Translated<typeof ratingTexts_en> = {
  RATING_QUESTION: "Gosta da aplicação Kyvo?",
  GREAT: "Ótimo, obrigado!",
  HELP_US: "Ajude-nos com uma avaliação na loja de aplicações",
  GO_STORE: "Avaliar a aplicação",
  ANSWER_LATER: "Responder mais tarde",
  ANDROID_BUNDLE_ID: settings.storeId,
  RATINGS_FORM_URL: settings.pages.feedback,
  RATING_0: "M&$!#%",
  RATING_1: "Normal",
  RATING_2: "Genial",
};
