/*
 * Holds the German texts for finding and pairing a device over Bluetooth, with the permission and
 * location prompts around it and some wifi texts for afterwards. It has no logic and no run-time
 * link to the English table, whose type alone is imported. None of the texts contains a
 * placeholder, so each is shown as it stands, with \n as its line break.
 */
import type { Translated } from "../types";
import type { bluetoothTexts_en } from "./en";

/**
 * The PLAIN_ keys avoid the wording for motors. Three of them have a twin without the prefix: the
 * not-found description, the pairing body and the pairing-failed body. ACCEPT_PAIRING_BODY says
 * "Antrieb" where its twin says "Gerät", and the twin of DEVICE_NOT_FOUND_MODAL_DESCRIPTION leaves
 * out the two remote control buttons, so a change to one usually concerns the other.
 * PERMISSION_KYVO_TITLE and PERMISSIONS_KYVO_BODY belong together although their prefixes differ
 * by one letter. Both ALREADY_HERE_IN_NOT_FOUND forms begin with "Aber" and end in a colon: they
 * continue a message and lead into what follows.
 */
export const bluetoothTexts_de: Translated<typeof bluetoothTexts_en> = {
  SEARCH_A_DEVICE: "Nach einem Gerät suchen...",
  SEARCH_ADVICE: "Ihr Telefon muss sich in der Nähe des Geräts befinden",
  SCAN_COMPLETE: "Suche abgeschlossen...",
  ADD_PRODUCT: "Gerät hinzufügen",
  WAIT_PLEASE: "Bitte warten Sie einige Sekunden",
  DEVICE_NOT_FOUND_TITLE: "Ihr Gerät wird nicht angezeigt",
  REPEAT_BUTTON: "Neu beginnen",
  GUIDE_TITLE: "Gerät hinzufügen",
  DEVICE_NOT_FOUND_MODAL_TITLE: "Gerät nicht gefunden",
  DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Ihr Gerät wurde über Bluetooth nicht erkannt. Bitte stellen Sie sicher, dass es mit Strom versorgt ist.\nIst das der Fall, drücken Sie die beiden Tasten der Fernbedienung (oben links und unten rechts), um das Bluetooth des Geräts wieder einzuschalten.\nDie Leuchte muss dann blinken, und Sie können neu beginnen.",
  ACCEPT_PAIRING_TITLE: "Bitte akzeptieren Sie die Kopplung",
  ACCEPT_PAIRING_BODY:
    "Die Kopplung ermöglicht die Kommunikation mit Ihrem Antrieb.\nOhne sie können Sie nicht fortfahren.",
  PAIRING_FAILED_TITLE: "Hat die Kopplung nicht geklappt?",
  PAIRING_FAILED_BODY:
    "Starten Sie das Hinzufügen erneut. Die Installation kann erst fortgesetzt werden, wenn Ihr Smartphone mit dem Antrieb gekoppelt ist.",
  PERMISSION_FINE_LOCATION_TITLE:
    "Der Standort ist erforderlich, um ein Kyvo-Produkt hinzuzufügen und einzurichten",
  PERMISSION_FINE_LOCATION_BODY:
    "Um ein Kyvo-Gerät hinzufügen zu können, müssen Sie den Standortzugriff erlauben",
  PERMISSION_KYVO_TITLE: "Berechtigungen erforderlich",
  PERMISSIONS_KYVO_BODY:
    "Kyvo verwendet Ihren Standort und WLAN-Geräte in der Nähe, um Kyvo-Geräte hinzuzufügen und einzurichten.\nStandortdaten werden nicht gespeichert, nicht für Werbung verwendet und nicht an Dritte weitergegeben.",
  PERMISSION_NEUTRAL_BUTTON: "Später fragen",
  PERMISSION_ACCEPT_BUTTON: "Ich stimme zu",
  PERMISSION_DENY_BUTTON: "Ich lehne ab",
  PERMISSIONS_REFUSED_TITLE: "Erforderliche Berechtigungen",
  PERMISSIONS_REFUSED_BODY:
    "Die erforderlichen Berechtigungen (Standort und Geräte in der Nähe) wurden der App nicht erteilt: Um Kyvo-Geräte hinzuzufügen oder einzurichten, erlauben Sie sie bitte in den Berechtigungseinstellungen der App auf Ihrem Telefon.",
  PERMISSIONS_REFUSED_OPEN_SETTINGS: "Berechtigungen anzeigen",
  BLUETOOTH_REFUSED_BODY:
    "Sie haben Kyvo die Verwendung von Bluetooth nicht erlaubt. Um Kyvo-Geräte hinzuzufügen oder einzurichten, erlauben Sie dies in den Einstellungen der App auf Ihrem iPhone.",
  LOCATION_OFF_TITLE: "Schalten Sie den Standort Ihres Telefons ein",
  LOCATION_OFF_BODY: "Ihr Telefon findet über Bluetooth kein Gerät, solange sein Standort ausgeschaltet ist.",
  LOCATION_OFF_BUTTON: "Standort einschalten",
  ALREADY_HERE_IN_NOT_FOUND: "Aber ein Gerät desselben Typs ist bereits mit Ihrem Konto verknüpft:",
  ALREADY_HERE_IN_NOT_FOUND_plural:
    "Aber diese Geräte desselben Typs sind bereits mit Ihrem Konto verknüpft:",
  PLAIN_BLE_TESTING_CONNECTION: "Suche nach Ihrem Gerät im Bluetooth-Netzwerk",
  PLAIN_BLE_TESTING_FAILED: "Die Bluetooth-Verbindung zu Ihrem Gerät ist nicht verfügbar",
  PLAIN_BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Prüfen Sie, ob Ihr Gerät mit Strom versorgt ist",
  PLAIN_BLE_ACTIVATE_BLE: "Prüfen Sie, ob das Bluetooth Ihres Geräts eingeschaltet ist",
  PLAIN_WIFI_NETWORKS_DISCOVERED: "Unten finden Sie die Liste der Netzwerke, die Ihr Gerät gefunden hat",
  PLAIN_WIFI_POPUP_BODY:
    "Wenn Ihr Gerät mit dem WLAN verbunden ist, können Sie es von überall aus steuern 😉",
  PLAIN_DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Ihr Gerät wurde über Bluetooth nicht erkannt. Bitte stellen Sie sicher, dass es mit Strom versorgt und sein Bluetooth eingeschaltet ist, und beginnen Sie dann neu.",
  PLAIN_ACCEPT_PAIRING_BODY:
    "Die Kopplung ermöglicht die Kommunikation mit Ihrem Gerät.\nOhne sie können Sie nicht fortfahren.",
  PLAIN_PAIRING_FAILED_BODY:
    "Starten Sie das Hinzufügen erneut. Die Installation kann erst fortgesetzt werden, wenn Ihr Smartphone mit dem Gerät gekoppelt ist.",
};
