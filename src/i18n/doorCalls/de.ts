import type { Translated } from "../types";
import type { doorCallsTexts_en } from "./en";

export const doorCallsTexts_de: Translated<typeof doorCallsTexts_en> = {
  ANSWER: "Annehmen",
  HANG_UP: "Auflegen",
  LOOK: "Sehen, wer da ist",
  CHANGE_SHAPE: "Bildformat ändern",
  SNAPSHOT: "Foto aufnehmen",
  TALK: "Zum Sprechen halten",
  RECORD: "Zum Filmen halten",
  LOUDSPEAKER: "Lautsprecher",
  SHOW_MY_PICTURE: "Mein Bild zeigen",
  HIDE_MY_PICTURE: "Mein Bild ausblenden",
  COPY_DEBUG_DATA: "Anrufdaten kopieren",
  OPEN_GATE: "Tor öffnen",
  GATE_IS_OPEN: "Das Tor ist schon offen.",
  GATE_IS_OPENING: "Das Tor öffnet sich schon.",
  OPEN_DOOR: "Tür öffnen",
  NOT_REACHED: "Die Tür ist nicht erreichbar.",
  NO_CONNECTION: "Ihr Telefon hat keine Verbindung zum Server. Prüfen Sie WLAN oder mobile Daten.",
  DOOR_OFFLINE: "Die Türsprechanlage ist offline.",
  CONNECTION_LOST: "Die Verbindung zur Tür wurde unterbrochen.",
  CALL_REFUSED: "Die Tür hat den Anruf nicht angenommen.",
  CALL_ENDED: "Der Anruf ist beendet.",
  CALL_AGAIN: "Erneut anrufen",
  NO_MICROPHONE:
    "Das Mikrofon Ihres Telefons ist nicht verfügbar: Sie sehen und hören die Tür, aber niemand hört Sie.",
  MICROPHONE_NOT_ALLOWED_YET:
    "Noch hört Sie niemand: Entsperren Sie Ihr Telefon und erlauben Sie das Mikrofon.",
  NO_CAMERA: "Die Kamera Ihres Telefons ist nicht verfügbar: Der Besucher hört Sie, sieht Sie aber nicht.",
  CALLS: "Anrufe",
  CALL_GOES_ON: "Der Anruf läuft weiter. Tippen Sie, um zurückzukehren.",
};
