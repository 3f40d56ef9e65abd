/*
 * Holds the Portuguese alert texts, typed against the English table, which is imported for its
 * type alone and adds nothing at run time.
 */
import type { Translated } from "../types";
import type { alertsTexts_en } from "./en";

/**
 * The number follows "mais": count 1 gives "mais 1 aviso", count 3 gives "mais 3 avisos". The
 * wording is European Portuguese ("telemóvel", "ecrã") with the formal address, so new texts
 * should keep to both. FULL_SCREEN_RIGHTS speaks of the next page, so it has to be shown before
 * the settings open.
 */
export const alertsTexts_pt: Translated<typeof alertsTexts_en> = {
  ANSWER_NOT_SENT: "A sua resposta não foi enviada",
  ACCESS_NOT_OPEN: "O serviço de apoio ao cliente ainda não tem acesso à sua conta.",
  ACCESS_MAY_BE_OPEN: "O serviço de apoio ao cliente pode ainda ter acesso à sua conta.",
  TRY_AGAIN: "Tentar novamente",
  MORE: "mais {{count}} aviso",
  MORE_plural: "mais {{count}} avisos",
  FULL_SCREEN_TITLE: "Visitas no telemóvel bloqueado",
  FULL_SCREEN_BODY:
    "Quando alguém toca, a Kyvo pode mostrar o visitante no ecrã bloqueado, para que responda de imediato. Quem tiver o telemóvel bloqueado na mão pode então abrir também a porta e o portão. O seu telemóvel pede-lhe que o permita.",
  FULL_SCREEN_RIGHTS:
    "Na página seguinte, permita que a Kyvo apareça no ecrã bloqueado e abra janelas em segundo plano.",
  FULL_SCREEN_SETTINGS: "Abrir as definições",
};
