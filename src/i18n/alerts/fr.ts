/*
 * Holds the French alert texts, typed against the English table, which is imported for its type
 * alone and adds nothing at run time.
 */
import type { Translated } from "../types";
import type { alertsTexts_en } from "./en";

/**
 * MORE takes the number in front: count 1 reads "1 autre alerte", count 3 reads "3 autres
 * alertes". The user is addressed as "vous". Apostrophes are typographic, as in the other French
 * texts. ACCESS_NOT_OPEN says that access has not been given yet, while ACCESS_MAY_BE_OPEN leaves
 * it open with "peut-être"; the two must not be merged.
 */
export const alertsTexts_fr: Translated<typeof alertsTexts_en> = {
  ANSWER_NOT_SENT: "Votre réponse n’a pas été envoyée",
  ACCESS_NOT_OPEN: "Le service client n’a pas encore accès à votre compte.",
  ACCESS_MAY_BE_OPEN: "Le service client a peut-être encore accès à votre compte.",
  TRY_AGAIN: "Réessayer",
  MORE: "{{count}} autre alerte",
  MORE_plural: "{{count}} autres alertes",
  FULL_SCREEN_TITLE: "Vos visiteurs sur le téléphone verrouillé",
  FULL_SCREEN_BODY:
    "Quand quelqu’un sonne, Kyvo peut afficher le visiteur sur l’écran verrouillé pour que vous répondiez aussitôt. Toute personne qui tient le téléphone verrouillé peut alors aussi ouvrir la porte et le portail. Votre téléphone vous demande de l’autoriser.",
  FULL_SCREEN_RIGHTS:
    "Sur la page suivante, autorisez Kyvo à s’afficher sur l’écran verrouillé et à ouvrir des fenêtres en arrière-plan.",
  FULL_SCREEN_SETTINGS: "Ouvrir les réglages",
};
