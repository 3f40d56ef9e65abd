import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { doorkeeperTexts_en } from "./en";

export const doorkeeperTexts_it: Translated<typeof doorkeeperTexts_en> = {
  ADD_DOORKEEPER: "Aggiungi un videocitofono",
  READ_SCAN_INSTRUCTIONS:
    "Scansiona il codice QR che si trova sul dispositivo per autenticarlo e avviare l’associazione",
  SCAN_DOORKEEPER_OK: "Il tuo videocitofono è autenticato",
  SCAN_DOORKEEPER_CODE_UNKNOWN: "Il codice scansionato non è riconosciuto.",
  SCAN_RESTART: "Ricomincia",
  SHOW_QRCODE_TO_DOORKEEPER:
    "Mostra il codice QR visualizzato al tuo videocitofono.\nDeve emettere un BIP entro 30 s da quando vede il codice.\nDopo il BIP puoi premere il pulsante avanti.",
  NO_BEEP: "Se non hai sentito il BIP di conferma, premi Indietro e controlla la password Wi-Fi inserita",
  CREATION_COMPLETE: "Il videocitofono è stato aggiunto...",
  CREATION_ERROR_GENERIC: "Si è verificato un errore durante l’aggiunta del videocitofono",
  SHOW_CREATED_DOORKEEPER: "Vedi il videocitofono",
  SETUP_TITLE: "Collegamento",
  SETUP_TEXT:
    "Controlla che tutti i collegamenti sulla scheda siano eseguiti correttamente.\nIn caso di dubbio, consulta <1>le istruzioni</1>.",
  CONTINUE: "Continua",
  INSTRUCTIONS_URL: settings.pages.doorPhoneInstructions,
  PRE_INSTALL_STEP_2_TITLE: "Prima di iniziare",
  PRE_INSTALL_STEP_2_TEXT:
    "Controlla che tutte le spie del supporto intelligente siano verdi.\nIn caso di dubbio, consulta <1>le istruzioni</1>.",
  LET_S_GO: "Si parte!",
  ADVICES_TITLE: "Consigli",
  ADVICES_TEXT:
    "- Regola il volume dell’altoparlante della postazione esterna prima dell’installazione definitiva.\n\n- Non puntare la telecamera direttamente verso il sole o verso una superficie riflettente.\n\n- Controlla che tutte le spie del supporto intelligente siano blu.",
  WIFI_CONNECT_TITLE: "Connessione Wi-Fi",
  WIFI_CONNECT_INNER_TITLE: "Connetti il tuo videocitofono al Wi-Fi",
  WIFI_CONNECT_TEXT:
    "Connetti il tuo videocitofono al Wi-Fi:\n- vai al menu Wi-Fi;\n- sullo schermo compare un codice QR.",
  CONNECT_WIFI_LI_1_TEXT: "• Premi <1/>",
  CONNECT_WIFI_LI_2_TEXT: "• Scorri verso sinistra e tocca <1/>",
  CONNECT_WIFI_LI_3_TEXT: "• Seleziona la tua rete Wi-Fi, poi inserisci la password Wi-Fi.",
  CONNECT_WIFI_LI_4_TEXT: "• Una volta registrato, viene visualizzato un codice QR.",
  WIFI_CONNECT_QRCODE_VISIBLE: "Il codice QR è visualizzato sullo schermo",
  HOW_TO_NAME_YOUR_DEVICE: "Come vuoi chiamare il tuo dispositivo?",
  DEVICE_NAME_DESCRIPTION:
    "Il nome del dispositivo permette di riconoscerlo più facilmente. È più semplice quando sono connessi più dispositivi.",
  OPTIONS_DESCRIPTION: "Il tuo videocitofono ti permette di aprire un",
  OPTION_GATE: "Cancello",
  OPTION_DOOR: "Cancelletto",
  OPTIONS_UPDATED: "Opzioni aggiornate",
  EVENTS: "Eventi",
  TAB_ALL: "Tutti",
  TAB_VIDEOS: "Video",
  TAB_IMAGES: "Immagini",
  LAST_RING: "Qualcuno ha suonato\nalle {{time}}",
  CALL_ACCEPT: "Accetta",
  CALL_DECLINE: "Rifiuta",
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
};
