import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { ratingTexts_en } from "./en";

export const ratingTexts_es: Translated<typeof ratingTexts_en> = {
  RATING_QUESTION: "¿Te gusta la aplicación Kyvo?",
  GREAT: "¡Genial, gracias!",
  HELP_US: "Ayúdanos con una valoración en la tienda de aplicaciones",
  GO_STORE: "Valorar la aplicación",
  ANSWER_LATER: "Responder más tarde",
  ANDROID_BUNDLE_ID: settings.storeId,
  RATINGS_FORM_URL: settings.pages.feedback,
  RATING_0: "M&$!#%",
  RATING_1: "Normal",
  RATING_2: "Genial",
};
