import type { Translated } from "../types";
import type { addProductTexts_en } from "./en";

export const addProductTexts_de: Translated<typeof addProductTexts_en> = {
  ADD_A_PRODUCT: "Produkt hinzufügen",
  ADD_PRODUCT_READ_MANUAL:
    "Bitte lesen Sie die Installationsanleitung, bevor Sie mit der Installation beginnen",
  ADD_PRODUCT_START_CONFIGURATION: "Einrichtung starten",
  ADD_PRODUCT_TYPE_CONFIRM: "Sie möchten {{description}} hinzufügen",
  LOCATION_ACTIVATE: "Der Standortdienst muss aktiviert sein, damit Ihr WLAN erkannt werden kann",
  LOCATION_NOT_READY:
    "Der Standortdienst antwortet nicht, warten Sie einen Moment und versuchen Sie es erneut",
  LOCATION_NEEDED:
    "Wir müssen die hochgenaue Standortbestimmung aktivieren, um die Suche nach Netzwerken zu ermöglichen und so neue Geräte hinzuzufügen oder bereits erfassten Geräten ein neues Netzwerk bereitzustellen.",
  WIFI_IOS:
    "Sie verbinden das Produkt mit demselben WLAN (Router), mit dem Ihr iPhone verbunden ist.\nBitte geben Sie das WLAN-Passwort Ihres Routers ein.\n\nUm ein anderes Netzwerk zu verwenden, schließen Sie die App, verbinden Sie zuerst Ihr iPhone mit diesem Netzwerk, öffnen Sie dann die App auf Ihrem iPhone erneut und beginnen Sie das Hinzufügen von vorn.\n\nHinweise:\n- Ihr iPhone muss mit Ihrem WLAN zu Hause verbunden sein, nicht mit dem Mobilfunknetz (4G);\n- das WLAN muss im 2,4-GHz-Band arbeiten, wofür eine Einstellung an Ihrem Router nötig sein kann.",
  WIFI_GENERIC:
    "Sie verbinden das Produkt mit demselben WLAN (Router), mit dem Ihr {{smartphone}} verbunden ist.\nBitte geben Sie das WLAN-Passwort Ihres Routers ein.\n\nUm ein anderes Netzwerk zu verwenden, schließen Sie die App, verbinden Sie zuerst Ihr {{smartphone}} mit diesem Netzwerk, öffnen Sie dann die App auf Ihrem {{smartphone}} erneut und beginnen Sie das Hinzufügen von vorn.\n\nHinweise:\n- Ihr {{smartphone}} muss mit Ihrem WLAN zu Hause verbunden sein, nicht mit dem Mobilfunknetz (4G);\n- das WLAN muss im 2,4-GHz-Band arbeiten, wofür eine Einstellung an Ihrem Router nötig sein kann.",
  WIFI_IOS_CURRENT_SSID: "Ihr iPhone ist mit dem Netzwerk {{network}} verbunden",
  WIFI_GENERIC_CURRENT_SSID: "Ihr {{smartphone}} ist mit dem Netzwerk {{network}} verbunden",
  CURRENT_SSID_UNKNOWN: "Kein WLAN auf diesem Gerät aktiviert",
  WIFI_PASSWORD: "WLAN-Passwort des Routers",
  FIELD_MAX_LENGTH: "Dieses Feld darf höchstens {{max}} Zeichen enthalten",
  WIFI_NO_SSID_ALERT_TITLE: "WLAN-Fehler",
  WIFI_NO_SSID_ALERT_BODY: "Das WLAN Ihres Smartphones scheint nicht aktiviert zu sein.",
  NO_WIFI:
    "Verbindung zum WLAN verloren. Stellen Sie die Verbindung zum gewählten WLAN wieder her und tippen Sie dann auf NEU BEGINNEN",
  START_AGAIN: "Neu beginnen",
  SMARTCONFIG_RUNNING: "Verbindung wird hergestellt.\nDas Verbinden kann mehrere Minuten dauern.",
  SMARTCONFIG_EXPLANATION:
    "Die Verbindung erfolgt in zwei Schritten: Das Bedienfeld Ihres Produkts erscheint auf dem Bildschirm, danach meldet Ihr Produkt, dass es verbunden ist. ",
  SMARTCONFIG_NO_DEVICE_FOUND: "Beim Koppeln wurde kein Gerät gefunden",
  SMARTCONFIG_ERROR_ADDR_IN_USE:
    "Ein Prozess ist nicht verfügbar. Möglicherweise ist er bereits aktiv oder benötigte Ressourcen werden von einer anderen App verwendet.\nSchließen Sie die geöffneten Apps und tippen Sie dann auf die Schaltfläche „$t(addProduct:START_AGAIN)“.",
  NO_DEVICES_FOUND:
    "Beim Koppeln wurde kein Gerät gefunden.\nPrüfen Sie das eingegebene Passwort und den Standort des Geräts zum Router.",
  YOUR_DEVICE_IS_PAIRED: "Ihr Gerät vom Typ „{{infos}}“ ist gekoppelt",
  EXPECTED_DEVICE_NOT_FOUND: "Es wurde kein Gerät vom Typ „{{infos}}“ gefunden.",
  DEVICE_RECONNECTED_TO_WIFI:
    "Das Gerät „{{infos}}“ hat sich über das beim Koppeln angegebene Netzwerk wieder verbunden.",
  DEVICE_RECONNECTED_TO_WIFI_plural:
    "Die Geräte „{{infos}}“ haben sich über das beim Koppeln angegebene Netzwerk wieder verbunden.",
  DEVICE_ALSO_FOUND: "Bei der Suche wurde ein Gerät vom Typ „{{infos}}“ gekoppelt.",
  DEVICE_ALSO_FOUND_plural: "Bei der Suche wurden Geräte gekoppelt:",
  KNOWN_DEVICE_RECONNECTED: "Ein bekanntes Gerät hat sich wieder verbunden:",
  KNOWN_DEVICE_RECONNECTED_plural: "Bekannte Geräte haben sich wieder verbunden:",
  REGISTER_DEVICE_BUTTON: "Gerät registrieren",
  REGISTER_DEVICE_BUTTON_plural: "Geräte registrieren",
  REGISTER_DEVICE_DESCRIPTION: "Sie registrieren das letzte Gerät",
  REGISTER_DEVICE_DESCRIPTION_plural: "Sie registrieren das erste Gerät der Liste",
  REGISTER_DEVICE_BUTTON_TYPE: "Speichern",
  REGISTER_NEXT_DEVICE: "Nächstes Gerät registrieren",
  SUMMARY_TITLE: "Ergebnis der Kopplung",
  DEVICE_NAME: "Name Ihres Geräts",
  DEVICE_NAME_TOO_SHORT: "Der Name des neuen Geräts ist zu kurz",
  DEVICE_NAME_ALREADY_IN_USE: "Dieser Name ist bereits an ein Gerät vergeben, bitte ändern Sie Ihre Eingabe",
  FINISH_PAIRING: "Fertig",
  JOB_DONE_TITLE: "Hinzufügen abgeschlossen",
  YOUR_DEVICE_IS_REGISTRED_ON_SERVER: "Ihr Gerät ist registriert und in wenigen Augenblicken verfügbar",
  PAIRING_COMPLETED: "OK",
  CAN_NOT_ADD_TITLE: "Das Gerät konnte nicht erstellt werden",
  GENERIC_ERROR: "Beim Erstellen des Geräts auf dem Server ist ein Fehler aufgetreten",
  OBJECT_EXIST:
    "Das Gerät „{{name}}“ hat dieselbe digitale Signatur und ist bereits unter Ihren Geräten vorhanden.",
  DEVICE_NAME_DESCRIPTION:
    "Wählen Sie den Namen Ihres Geräts sorgfältig, um es leichter zu erkennen.\nEr hilft Ihnen, wenn mehrere Geräte gekoppelt sind, zum Beispiel „Rollladen Wohnzimmer“.",
  WIFI_CONFIGURATION: "WLAN Ihrer Geräte",
  CHANGE_ACCESS_POINT_WIFI:
    "1. Stellen Sie sicher, dass der von den Geräten genutzte Router ausgesteckt ist.\n\n2. Prüfen Sie, ob die Geräte blinken.\n\n3. Nehmen Sie den neuen Router in Betrieb, mit dem sich die Geräte verbinden werden.",
  WIFI_NAME_LABEL:
    "Wählen Sie das WLAN Ihres Internetrouters, um ein Zubehör hinzuzufügen.\n\nIhr Telefon muss mit diesem Netzwerk verbunden sein, nicht mit dem Mobilfunknetz (4G), und das WLAN muss im 2,4-GHz-Band arbeiten.",
  UDP_FOUND_DEVICE: "Neu verbundenes Gerät",
  UDP_FOUND_DEVICE_plural: "Neu verbundene Geräte",
  REASSOCIATION_OF_DEVICES: "Geräte neu verbinden",
  UDP_LISTEN_FOR_DEVICES: "Suche läuft...",
  STILL_LISTENING:
    "Die Suche läuft noch. Tippen Sie auf die Schaltfläche unten, sobald alle Ihre Geräte aufgeführt sind oder um die Suche zu beenden.",
  SEARCH_OBJECT_EXIST: "Suchen",
  ADD_WEATHER: "Wetter hinzufügen",
  ADD_WEATHER_SEARCH_PLACEHOLDER: "Geben Sie eine Stadt ein",
  ADD_WEATHER_POINT_SELECTED: "Sie haben „{{name}}“ ausgewählt",
  WEATHER_OBJECT_CREATED: "Die Wettervorhersage „{{name}}“ wurde hinzugefügt",
  WEATHER_OBJECT_ALREADY_EXISTS: "Die Wettervorhersage „{{name}}“ ist bereits vorhanden",
  WEATHER_OBJECT_ADD_AGAIN: "Weitere Wettervorhersage hinzufügen",
  WEATHER_CREATED_SHOW: "Wettervorhersage anzeigen",
  SELECT_PROBE_STEP: "Temperaturfühler wählen",
  SELECT_A_PROBE: "Aus den vorhandenen Fühlern wählen",
  SELECT_HEATER_STEP: "Heizung wählen",
  SELECT_A_HEATER: "Aus den vorhandenen Ein/Aus-Heizungen wählen",
  SELECT_THERMOSTAT_DELAY_STEP: "Trägheit der Heizelemente im Hauptbereich",
  THERMOSTAT_GIVE_NAME: "Thermostat benennen",
  THERMOSTAT_GIVE_NAME_PLACEHOLDER: "Namen eingeben (mind. 4 Zeichen)",
  ADD_THERMOSTAT: "Thermostat hinzufügen",
  SELECT_THERMOSTAT_DELAY_PLACEHOLDER: "Auswählen...",
  THERMOSTAT_DELAY_LOW: "Gering (5 min; elektrisch)",
  THERMOSTAT_DELAY_INTERMEDIATE: "Mittel (10 min; Heizkessel)",
  THERMOSTAT_DELAY_HIGH: "Hoch (20 min; Wärmepumpe)",
  THERMOSTAT_DELAY_VERY_HIGH: "Sehr hoch (60 min; andere)",
  OBJECT_HAS_SAME_NAME:
    "Ein Gerät hat bereits diesen Namen „{{name}}“!\nBitte wählen Sie einen anderen Namen.",
  GROUP_NAME_EMPTY: "Bitte geben Sie der Gruppe einen Namen",
  GROUP_NAME_TOO_SHORT: "Der Name der Gruppe ist zu kurz.\nMindestens {{min}} Zeichen.",
  PLACES_NOT_LOADED: "Die Liste der Städte konnte nicht geladen werden.",
  NO_PLACES_IN_COUNTRY: "Für dieses Land stehen noch keine Städte zur Auswahl.",
  NO_PLACE_FOUND: "Keine Stadt gefunden",
  GROUP_WITHOUT_MEMBERS:
    "Die Gruppe „{{name}}“ wurde erstellt, aber ihre Produkte konnten nicht hinzugefügt werden.",
};
