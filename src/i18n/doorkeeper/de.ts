import { settings } from "@/config/settings";
import type { Translated } from "../types";
import type { doorkeeperTexts_en } from "./en";

export const doorkeeperTexts_de: Translated<typeof doorkeeperTexts_en> = {
  ADD_DOORKEEPER: "Neue Video-Sprechanlage",
  READ_SCAN_INSTRUCTIONS:
    "Bitte scannen Sie den QR-Code auf Ihrem Gerät, um es zu authentifizieren und die Kopplung zu starten",
  SCAN_DOORKEEPER_OK: "Ihre Video-Türsprechanlage ist authentifiziert",
  SCAN_DOORKEEPER_CODE_UNKNOWN: "Der gescannte Code wird nicht erkannt.",
  SCAN_RESTART: "Neu beginnen",
  SHOW_QRCODE_TO_DOORKEEPER:
    "Halten Sie den angezeigten QR-Code vor Ihre Video-Türsprechanlage.\nSie muss innerhalb von 30 s nach Erkennen des Codes einen PIEPTON abgeben.\nNach dem PIEPTON können Sie auf die Schaltfläche Weiter tippen.",
  NO_BEEP:
    "Wenn Sie den BESTÄTIGUNGSTON nicht gehört haben, tippen Sie auf Zurück und prüfen Sie das eingegebene WLAN-Passwort",
  CREATION_COMPLETE: "Die Video-Türsprechanlage wurde hinzugefügt...",
  CREATION_ERROR_GENERIC: "Beim Hinzufügen der Video-Türsprechanlage ist ein Fehler aufgetreten",
  SHOW_CREATED_DOORKEEPER: "Video-Türsprechanlage anzeigen",
  SETUP_TITLE: "Anschluss",
  SETUP_TEXT:
    "Prüfen Sie, ob alle Anschlüsse an der Platine korrekt ausgeführt sind.\nIm Zweifelsfall lesen Sie bitte <1>die Anleitung</1>.",
  CONTINUE: "Weiter",
  INSTRUCTIONS_URL: settings.pages.doorPhoneInstructions,
  PRE_INSTALL_STEP_2_TITLE: "Bevor Sie beginnen",
  PRE_INSTALL_STEP_2_TEXT:
    "Prüfen Sie, ob alle Anzeigen der intelligenten Halterung grün leuchten.\nIm Zweifelsfall lesen Sie bitte <1>die Anleitung</1>.",
  LET_S_GO: "Los geht’s!",
  ADVICES_TITLE: "Tipps",
  ADVICES_TEXT:
    "- Stellen Sie die Lautstärke des Lautsprechers der Außenstation vor der endgültigen Montage ein.\n\n- Richten Sie die Kamera nicht direkt auf die Sonne oder auf eine reflektierende Fläche.\n\n- Prüfen Sie, ob alle Anzeigen der intelligenten Halterung blau leuchten.",
  WIFI_CONNECT_TITLE: "WLAN-Verbindung",
  WIFI_CONNECT_INNER_TITLE: "Verbinden Sie Ihre Video-Türsprechanlage mit dem WLAN",
  WIFI_CONNECT_TEXT:
    "Verbinden Sie Ihre Video-Türsprechanlage mit dem WLAN:\n- Öffnen Sie das WLAN-Menü;\n- auf dem Bildschirm erscheint ein QR-Code.",
  CONNECT_WIFI_LI_1_TEXT: "• Drücken Sie auf <1/>",
  CONNECT_WIFI_LI_2_TEXT: "• Wischen Sie nach links und tippen Sie auf <1/>",
  CONNECT_WIFI_LI_3_TEXT: "• Wählen Sie Ihr WLAN und geben Sie dann Ihr WLAN-Passwort ein.",
  CONNECT_WIFI_LI_4_TEXT: "• Nach der Registrierung wird ein QR-Code angezeigt.",
  WIFI_CONNECT_QRCODE_VISIBLE: "Der QR-Code wird auf dem Bildschirm angezeigt",
  HOW_TO_NAME_YOUR_DEVICE: "Wie möchten Sie Ihr Gerät nennen?",
  DEVICE_NAME_DESCRIPTION:
    "Am Namen lässt sich das Gerät leichter erkennen. Das ist einfacher, wenn mehrere Geräte verbunden sind.",
  OPTIONS_DESCRIPTION: "Können Sie mit Ihrer Video-Türsprechanlage Folgendes öffnen:",
  OPTION_GATE: "Tor",
  OPTION_DOOR: "Gartentür",
  OPTIONS_UPDATED: "Option(en) aktualisiert",
  EVENTS: "Ereignisse",
  TAB_ALL: "Alle",
  TAB_VIDEOS: "Videos",
  TAB_IMAGES: "Bilder",
  LAST_RING: "Jemand hat geklingelt\num {{time}}",
  CALL_ACCEPT: "Annehmen",
  CALL_DECLINE: "Ablehnen",
  CAMERA_REFUSED: "Kyvo braucht die Kamera Ihres Telefons, um den Code zu lesen.",
  LEAVE_FULL_SCREEN: "Vollbild beenden",
  FULL_SCREEN: "Vollbild",
  SHARE: "Teilen",
  REPLAY: "Noch einmal abspielen",
  PAUSE: "Pause",
  PLAY: "Abspielen",
  NEXT_CAPTURE: "Ältere Aufnahme",
  PREVIOUS_CAPTURE: "Neuere Aufnahme",
  CAPTURE_NOT_LOADED: "Diese Aufnahme konnte nicht geladen werden.",
  CAPTURES_NOT_LOADED: "Die Bilder und Videos konnten nicht geladen werden.",
  NO_CAPTURES: "Noch keine Bilder oder Videos",
  VIDEO_OF: "Video, {{time}}",
  PICTURE_OF: "Bild, {{time}}",
  YESTERDAY: "Gestern",
  TODAY: "Heute",
};
