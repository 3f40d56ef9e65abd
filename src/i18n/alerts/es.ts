/*
 * Holds the Spanish alert texts, typed against the English table, which is imported for its type
 * alone and adds nothing at run time.
 */
import type { Translated } from "../types";
import type { alertsTexts_en } from "./en";

/**
 * The noun and its form change with the count: 1 gives "1 aviso más", 3 gives "3 avisos más", so
 * both MORE entries need the {{count}} placeholder. The user is addressed as "tú".
 * FULL_SCREEN_RIGHTS names two rights, showing on the lock screen and opening windows from the
 * background; a rewording must keep both.
 */
export const alertsTexts_es: Translated<typeof alertsTexts_en> = {
  ANSWER_NOT_SENT: "Tu respuesta no se ha enviado",
  ACCESS_NOT_OPEN: "El servicio de atención al cliente aún no tiene acceso a tu cuenta.",
  ACCESS_MAY_BE_OPEN: "Es posible que el servicio de atención al cliente siga teniendo acceso a tu cuenta.",
  TRY_AGAIN: "Reintentar",
  MORE: "{{count}} aviso más",
  MORE_plural: "{{count}} avisos más",
  FULL_SCREEN_TITLE: "Visitas en el teléfono bloqueado",
  FULL_SCREEN_BODY:
    "Cuando alguien llama, Kyvo puede mostrar la visita sobre la pantalla bloqueada para que respondas enseguida. Quien tenga el teléfono bloqueado en la mano también podrá abrir entonces la puerta y el portón. Tu teléfono te pide que lo permitas.",
  FULL_SCREEN_RIGHTS:
    "En la página siguiente, permite que Kyvo se muestre en la pantalla bloqueada y abra ventanas en segundo plano.",
  FULL_SCREEN_SETTINGS: "Abrir los ajustes",
};
