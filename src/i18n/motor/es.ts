import type { Translated } from "../types";
import { motorGuideTexts_en } from "./en";

/** The guide's own texts are English here. */
export const motorGuideTexts_es: Translated<typeof motorGuideTexts_en> = {
  ...motorGuideTexts_en,
  HISTORY_EMPTY: "Todavía no hay eventos.",
  REMOTE_DELETE_FAILED_BODY:
    "Un mando que no se ha borrado sigue abriendo tu portón. Quédate cerca del portón e inténtalo de nuevo.",
  REMOTE_DELETE_FAILED_TITLE: "No se han borrado todos los mandos",
  SETTING_NOT_TAKEN: "Tu portón ha conservado el ajuste anterior. Quédate cerca e inténtalo de nuevo.",
  CREATE_FAILED_BODY:
    "No se ha podido registrar la motorización. Comprueba que el teléfono tenga conexión y esté cerca del portón, y vuelve a intentarlo.",
  "DEV SKIP AUTOLEARNING": "DEV SALTAR AUTOAPRENDIZAJE",
  ON_Y_VA: "¡Vamos! El autoaprendizaje está a punto de empezar.",
  NOTIFICATION_ACCEPT_BUTTON: "Abrir",
  CALL_DECLINE: "Ignorar",
};
