import type { Translated } from "../types";
import type { doorCallsTexts_en } from "./en";

export const doorCallsTexts_it: Translated<typeof doorCallsTexts_en> = {
  ANSWER: "Rispondi",
  HANG_UP: "Riaggancia",
  LOOK: "Guarda chi c’è",
  CHANGE_SHAPE: "Cambia il formato dell’immagine",
  SNAPSHOT: "Scatta una foto",
  TALK: "Tieni premuto per parlare",
  RECORD: "Tieni premuto per filmare",
  LOUDSPEAKER: "Altoparlante",
  SHOW_MY_PICTURE: "Mostra la mia immagine",
  HIDE_MY_PICTURE: "Nascondi la mia immagine",
  COPY_DEBUG_DATA: "Copia i dati della chiamata",
  OPEN_GATE: "Apri il cancello",
  OPEN_DOOR: "Apri la porta",
  NOT_REACHED: "La porta non è raggiungibile.",
  NO_CONNECTION: "Il telefono non è connesso al server. Controlla il Wi-Fi o i dati mobili.",
  DOOR_OFFLINE: "Il videocitofono è offline.",
  CONNECTION_LOST: "La connessione con la porta è stata persa.",
  CALL_REFUSED: "La porta non ha accettato la chiamata.",
  CALL_ENDED: "La chiamata è terminata.",
  CALL_AGAIN: "Richiama",
  NO_MICROPHONE: "Il microfono del telefono non è disponibile: vedi e senti la porta, ma nessuno ti sente.",
  NO_CAMERA: "La fotocamera del telefono non è disponibile: il visitatore ti sente, ma non ti vede.",
  CALLS: "Chiamate",
  CALL_GOES_ON: "La chiamata continua. Premi per tornarci.",
};
