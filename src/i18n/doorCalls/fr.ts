import type { Translated } from "../types";
import type { doorCallsTexts_en } from "./en";

export const doorCallsTexts_fr: Translated<typeof doorCallsTexts_en> = {
  ANSWER: "Répondre",
  HANG_UP: "Raccrocher",
  LOOK: "Voir qui est là",
  CHANGE_SHAPE: "Changer le format de l’image",
  SNAPSHOT: "Prendre une photo",
  TALK: "Maintenir pour parler",
  RECORD: "Maintenir pour filmer",
  LOUDSPEAKER: "Haut-parleur",
  SHOW_MY_PICTURE: "Afficher mon image",
  HIDE_MY_PICTURE: "Masquer mon image",
  COPY_DEBUG_DATA: "Copier les données de l’appel",
  OPEN_GATE: "Ouvrir le portail",
  GATE_IS_OPEN: "Le portail est déjà ouvert.",
  GATE_IS_OPENING: "Le portail est déjà en train de s’ouvrir.",
  OPEN_DOOR: "Ouvrir la porte",
  NOT_REACHED: "La porte est injoignable.",
  NO_CONNECTION: "Votre téléphone n’est pas connecté au serveur. Vérifiez le Wi-Fi ou les données mobiles.",
  DOOR_OFFLINE: "Le visiophone est hors ligne.",
  CONNECTION_LOST: "La connexion avec la porte a été perdue.",
  CALL_REFUSED: "La porte n’a pas pris l’appel.",
  CALL_ENDED: "L’appel est terminé.",
  CALL_AGAIN: "Rappeler",
  NO_MICROPHONE:
    "Le micro de votre téléphone n’est pas accessible : vous voyez et entendez la porte, mais personne ne vous entend.",
  MICROPHONE_NOT_ALLOWED_YET:
    "Personne ne vous entend encore : déverrouillez votre téléphone et autorisez le microphone.",
  NO_CAMERA:
    "La caméra de votre téléphone n’est pas accessible : le visiteur vous entend, mais ne vous voit pas.",
  CALLS: "Appels",
  CALL_GOES_ON: "L’appel continue. Appuyez pour y revenir.",
};
