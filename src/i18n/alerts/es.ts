import type { TextTable } from "../types";

export const alertsTexts_es = {
  ANSWER_NOT_SENT: "Tu respuesta no se ha enviado",
  ACCESS_NOT_OPEN: "El servicio de atención al cliente aún no tiene acceso a tu cuenta.",
  ACCESS_MAY_BE_OPEN: "Es posible que el servicio de atención al cliente siga teniendo acceso a tu cuenta.",
  TRY_AGAIN: "Reintentar",
} satisfies TextTable;
