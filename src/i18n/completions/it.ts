/*
 * Supplies Italian interface texts as one constant table, grouped by namespace and then by text
 * key. It holds data alone, so the work of choosing a language and filling in values belongs to
 * whoever reads it. The gateway states under `orbelle`, the empty-list texts under
 * `productRelated` and four of the `motor` texts also stand, word for word, in the Italian parts
 * of the per-namespace tables. Keep both copies equal when rewording one, so that the sentence on
 * screen does not depend on which table was used.
 */
import type { Completions } from "../types";

/**
 * Under `translation`, NAME is the family name ("Cognome") and FIRSTNAME the given name ("Nome");
 * swapping them because "Nome" looks like NAME would mislabel both fields. The three city texts in
 * `addProduct` cover separate cases: the list failed to load, the country has no cities to offer,
 * or nothing was found. Merging them would tell a user with a failed download that there are no
 * cities. Slots keep their English names inside the Italian sentence: with `max` at 20,
 * `field_too_big` ends in "più di 20 caratteri".
 */
export const completions_it: Completions = {
  qrbasic: {
    QR_EXTRA_TO_COME: "I codici QR aggiuntivi non sono ancora disponibili.",
    SEND_DETAILS_AGAIN: "Invia di nuovo",
    DETAILS_NOT_SENT:
      "Il nome, le informazioni e la foto per i visitatori non sono stati salvati. Inviali di nuovo, oppure inseriscili più tardi nelle impostazioni del campanello.",
  },
  doorkeeper: {
    CAMERA_REFUSED: "Kyvo ha bisogno della fotocamera del telefono per leggere il codice.",
    LEAVE_FULL_SCREEN: "Esci da schermo intero",
    FULL_SCREEN: "Schermo intero",
    SHARE: "Condividi",
    REPLAY: "Riproduci di nuovo",
    PAUSE: "Pausa",
    PLAY: "Riproduci",
    NEXT_CAPTURE: "Acquisizione precedente",
    PREVIOUS_CAPTURE: "Acquisizione più recente",
    CAPTURE_NOT_LOADED: "Non è stato possibile caricare questa acquisizione.",
    CAPTURES_NOT_LOADED: "Non è stato possibile caricare foto e video.",
    NO_CAPTURES: "Ancora nessuna foto né video",
    VIDEO_OF: "Video, {{time}}",
    PICTURE_OF: "Foto, {{time}}",
    YESTERDAY: "Ieri",
    TODAY: "Oggi",
  },
  account: {
    DELETE_MOBILE_CONFIRM: "Vuoi davvero disconnettere questo dispositivo?",
    UPDATE_LOGIN_DONE: "L’indirizzo e-mail è stato modificato",
    LOGIN_EXISTS: "Questo indirizzo è già in uso",
    "ERROR GÉNÉRIQUE": "Si è verificato un errore imprevisto.",
  },
  addProduct: {
    WIZARD_TO_COME: "Questa versione dell’app non permette ancora di aggiungere questo prodotto.",
    PLACES_NOT_LOADED: "Impossibile caricare l’elenco delle città.",
    NO_PLACES_IN_COUNTRY: "Per questo paese non ci sono ancora città da scegliere.",
    NO_PLACE_FOUND: "Nessuna città trovata",
    GROUP_WITHOUT_MEMBERS:
      'Il gruppo "{{name}}" è stato creato, ma non è stato possibile aggiungere i prodotti.',
  },
  motor: {
    HISTORY_EMPTY: "Nessun evento per ora.",
    REMOTE_DELETE_FAILED_BODY:
      "Un telecomando rimasto apre ancora il cancello. Resti vicino al cancello e riprovi.",
    REMOTE_DELETE_FAILED_TITLE: "Non tutti i telecomandi sono stati eliminati",
    SETTING_NOT_TAKEN: "Il cancello ha mantenuto la sua impostazione. Resti nelle vicinanze e riprovi.",
    CREATE_FAILED_BODY:
      "Non è stato possibile registrare la motorizzazione. Verifica che il telefono sia connesso a Internet e vicino al cancello, poi riprova.",
    ON_Y_VA: "Si parte! L’autoapprendimento sta per iniziare.",
    NOTIFICATION_ACCEPT_BUTTON: "Apri",
    CALL_DECLINE: "Ignora",
  },
  orbelle: {
    EXECUTE_COMMAND: "Invia un comando",
    OPEN_STATUS: "Aperto",
    OPENING_STATUS: "Apertura in corso",
    CLOSED_STATUS: "Chiuso",
    CLOSING_STATUS: "Chiusura in corso",
  },
  productKavela: {
    SELECT_PRODUCT_TITLE: "Quale dispositivo vuoi aggiungere?",
    "EZSP-WIREPILOT_SHORT_DESCRIPTION": "filo pilota",
    ORBELLE_NAME: "ORBELLE",
    ORBELLE_SHORT_DESCRIPTION: "Gateway per cancelli e porte da garage",
    GW_THERMOSTAT_NAME: "Termostato GW",
    GW_THERMOSTAT_SHORT_DESCRIPTION: "Termostato connesso tramite il gateway",
  },
  productRelated: {
    NO_OBJECT_TITLE: "Non c’è ancora nessun dispositivo associato.",
    NO_OBJECT_BODY: 'Scegli > "Aggiungi un prodotto" nel menu o premi il pulsante qui sotto.',
    NO_OBJECT_BUTTON_LABEL: "Aggiungi un dispositivo",
  },
  scenarios: {
    DELAY_MANDATORY_DESCRIPTION: "Scegli la durata del timer",
  },
  translation: {
    COMMAND_FAILED: "{{name}}: il comando non è stato eseguito",
    YES: "Sì",
    NO: "No",
    NAME: "Cognome",
    FIRSTNAME: "Nome",
    CLOSE: "Chiudi",
    SHOW_PASSWORD: "Mostra la password",
    CREATE_GROUP_ERROR: "Impossibile creare il gruppo",
    LOGIN_ERROR_SERVER: "Il server ha riscontrato un errore",
    HOURS: "Ore",
    MINUTES: "Minuti",
    SECONDS: "Secondi",
    field_too_big: "Questo campo non può contenere più di {{max}} caratteri",
  },
  wirepilot: {
    CURRENT_MODE: "Modalità attuale",
    CURRENT_MODE_SHORT: "Modalità",
    DEVICE_ON: "Dispositivo acceso",
    DEVICE_OFF: "Dispositivo spento",
  },
};
