/*
 * Holds the Italian alert texts, typed against the English table, which is imported for its type
 * alone and adds nothing at run time.
 */
import type { Translated } from "../types";
import type { alertsTexts_en } from "./en";

/**
 * Both words after the number change in the plural: count 1 gives "1 altro avviso", count 3 gives
 * "3 altri avvisi". The user is addressed as "tu". FULL_SCREEN_BODY must go on saying that whoever
 * holds the locked phone can open the door and the gate, because the user decides on the
 * permission after reading it.
 */
export const alertsTexts_it: Translated<typeof alertsTexts_en> = {
  ANSWER_NOT_SENT: "La risposta non è stata inviata",
  ACCESS_NOT_OPEN: "Il servizio clienti non ha ancora accesso al tuo account.",
  ACCESS_MAY_BE_OPEN: "Il servizio clienti potrebbe avere ancora accesso al tuo account.",
  TRY_AGAIN: "Riprova",
  MORE: "{{count}} altro avviso",
  MORE_plural: "{{count}} altri avvisi",
  FULL_SCREEN_TITLE: "I visitatori sul telefono bloccato",
  FULL_SCREEN_BODY:
    "Quando qualcuno suona, Kyvo può mostrare il visitatore sulla schermata di blocco, così rispondi subito. Chiunque abbia in mano il telefono bloccato può allora aprire anche la porta e il cancello. Il telefono ti chiede di consentirlo.",
  FULL_SCREEN_RIGHTS:
    "Nella pagina seguente, consenti a Kyvo di comparire sulla schermata di blocco e di aprire finestre in background.",
  FULL_SCREEN_SETTINGS: "Apri le impostazioni",
};
