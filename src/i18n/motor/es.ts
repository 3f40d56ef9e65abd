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
  SETTING_NOT_READ_BACK: "El portón no ha podido confirmar el ajuste. Quédate cerca y vuelve a comprobarlo.",
  SETTINGS_NOT_ALL_TAKEN: "Tu portón no ha confirmado todos los ajustes",
  SETTINGS_TAKEN: "Aplicados: {{settings}}.",
  SETTINGS_KEPT: "Sin cambios: {{settings}}.",
  SETTINGS_NOT_READ_BACK: "El portón no ha podido confirmar: {{settings}}.",
  GATE_MAY_MOVE_TITLE: "Puede que tu portón siga en movimiento",
  GATE_MAY_MOVE_BODY:
    "Aléjate de él, pero quédate al alcance del Bluetooth: la app sigue intentando detenerlo. Si no se detiene, corta la corriente. Sin corriente, no se mueve.",
  GATE_MAY_MOVE_WITHOUT_BLUETOOTH:
    "Aléjate de él. La app no puede detenerlo porque no puede usar el Bluetooth de tu teléfono. Si no se detiene, corta la corriente.",
  LEARNING_STOPPED_NOTICE:
    "El autoaprendizaje de tu portón se detuvo porque la app se había cerrado. Tu portón aún tiene que aprender su recorrido: inícialo de nuevo.",
  GATE_IS_LEARNING_TITLE: "Tu portón está aprendiendo su recorrido",
  GATE_IS_LEARNING_BODY: "Se mueve solo hasta que termina. Mientras tanto, nada más puede moverlo.",
  CREATE_FAILED_BODY:
    "No se ha podido registrar la motorización. Comprueba que el teléfono tenga conexión y esté cerca del portón, y vuelve a intentarlo.",
  "DEV SKIP AUTOLEARNING": "DEV SALTAR AUTOAPRENDIZAJE",
  ON_Y_VA: "¡Vamos! El autoaprendizaje está a punto de empezar.",
  NOTIFICATION_ACCEPT_BUTTON: "Abrir",
  CALL_DECLINE: "Ignorar",
};
