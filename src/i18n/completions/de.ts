/*
 * Collects German texts that belong to many different namespaces in one table, nested by namespace
 * first and text key second. A lookup therefore needs both levels: CLOSE sits under translation,
 * whereas CLOSED_STATUS sits under orbelle. The same key may appear in several namespaces without
 * clashing, but within one namespace it must be unique. The account and addProduct wordings here
 * also stand in the German parts of accountCompletions and addProductCompletions, so a change of
 * wording has to be made in both places to stay consistent.
 */
import type { Completions } from "../types";

/**
 * Names in double braces are placeholders to be filled in when the text is used, and they must
 * keep their spelling: with max given as 30, field_too_big reads "Dieses Feld darf höchstens 30
 * Zeichen enthalten". In doorkeeper, next means further back in time, so NEXT_CAPTURE is the older
 * capture and PREVIOUS_CAPTURE the newer one. Keys with a space or a hyphen, such as "ERROR
 * GÉNÉRIQUE", need their quotes and must match character for character, accents included.
 * REMOTE_DELETE_FAILED_BODY carries a warning, that a remaining remote control still opens the
 * gate, which a shorter wording should not lose.
 */
export const completions_de: Completions = {
  qrbasic: {
    QR_EXTRA_TO_COME: "Zusätzliche QR-Codes sind noch nicht verfügbar.",
    SEND_DETAILS_AGAIN: "Erneut senden",
    DETAILS_NOT_SENT:
      "Name, Informationen und Foto für Ihre Besucher konnten nicht gespeichert werden. Senden Sie sie erneut oder geben Sie sie später in den Einstellungen Ihrer Klingel ein.",
  },
  doorkeeper: {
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
  },
  account: {
    DELETE_MOBILE_CONFIRM: "Möchten Sie dieses Gerät wirklich trennen?",
    UPDATE_LOGIN_DONE: "Die E-Mail-Adresse wurde geändert",
    LOGIN_EXISTS: "Diese Adresse ist bereits vergeben",
    "ERROR GÉNÉRIQUE": "Ein unerwarteter Fehler ist aufgetreten.",
  },
  addProduct: {
    WIZARD_TO_COME: "Diese Version der App kann dieses Produkt noch nicht hinzufügen.",
    PLACES_NOT_LOADED: "Die Liste der Städte konnte nicht geladen werden.",
    NO_PLACES_IN_COUNTRY: "Für dieses Land stehen noch keine Städte zur Auswahl.",
    NO_PLACE_FOUND: "Keine Stadt gefunden",
    GROUP_WITHOUT_MEMBERS:
      "Die Gruppe „{{name}}“ wurde erstellt, aber ihre Produkte konnten nicht hinzugefügt werden.",
  },
  motor: {
    HISTORY_EMPTY: "Bisher gibt es keine Ereignisse.",
    REMOTE_DELETE_FAILED_BODY:
      "Eine verbliebene Fernbedienung öffnet weiterhin Ihr Tor. Bleiben Sie in der Nähe des Tors und versuchen Sie es erneut.",
    REMOTE_DELETE_FAILED_TITLE: "Nicht alle Fernbedienungen wurden gelöscht",
    SETTING_NOT_TAKEN:
      "Ihr Tor hat seine Einstellung behalten. Bleiben Sie in der Nähe und versuchen Sie es erneut.",
    CREATE_FAILED_BODY:
      "Ihr Antrieb konnte nicht registriert werden. Prüfen Sie, ob Ihr Telefon online und in der Nähe des Tors ist, und versuchen Sie es erneut.",
    ON_Y_VA: "Los geht’s! Das Selbstlernen beginnt gleich.",
    NOTIFICATION_ACCEPT_BUTTON: "Öffnen",
    CALL_DECLINE: "Ignorieren",
  },
  orbelle: {
    EXECUTE_COMMAND: "Befehl senden",
    OPEN_STATUS: "Offen",
    OPENING_STATUS: "Wird geöffnet",
    CLOSED_STATUS: "Geschlossen",
    CLOSING_STATUS: "Wird geschlossen",
  },
  productKavela: {
    SELECT_PRODUCT_TITLE: "Welches Gerät möchten Sie hinzufügen?",
    "EZSP-WIREPILOT_SHORT_DESCRIPTION": "Pilotdraht",
    ORBELLE_NAME: "ORBELLE",
    ORBELLE_SHORT_DESCRIPTION: "Gateway für Einfahrts- und Garagentore",
    GW_THERMOSTAT_NAME: "GW-Thermostat",
    GW_THERMOSTAT_SHORT_DESCRIPTION: "Über das Gateway verbundenes Thermostat",
  },
  productRelated: {
    NO_OBJECT_TITLE: "Es ist noch kein Gerät verknüpft.",
    NO_OBJECT_BODY: "Wählen Sie > „Produkt hinzufügen“ im Menü oder tippen Sie auf die Schaltfläche unten.",
    NO_OBJECT_BUTTON_LABEL: "Gerät hinzufügen",
  },
  scenarios: {
    DELAY_MANDATORY_DESCRIPTION: "Bitte wählen Sie, nach welcher Zeit der Timer abläuft",
  },
  translation: {
    STOP_OPEN: "Geöffnet",
    STOP_CLOSED: "Geschlossen",
    STOP_HALF_OPEN: "Für Fußgänger geöffnet",
    INFORMATION: "Informationen",
    MENU: "Menü",
    COMMAND_FAILED: "{{name}}: Der Befehl wurde nicht ausgeführt",
    YES: "Ja",
    NO: "Nein",
    NAME: "Name",
    FIRSTNAME: "Vorname",
    CLOSE: "Schließen",
    SHOW_PASSWORD: "Passwort anzeigen",
    CREATE_GROUP_ERROR: "Die Gruppe konnte nicht erstellt werden",
    LOGIN_ERROR_SERVER: "Auf dem Server ist ein Fehler aufgetreten",
    HOURS: "Stunden",
    MINUTES: "Minuten",
    SECONDS: "Sekunden",
    field_too_big: "Dieses Feld darf höchstens {{max}} Zeichen enthalten",
  },
  wirepilot: {
    CURRENT_MODE: "Aktueller Modus",
    CURRENT_MODE_SHORT: "Modus",
    DEVICE_ON: "Gerät ein",
    DEVICE_OFF: "Gerät aus",
  },
};
