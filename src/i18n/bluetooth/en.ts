/*
 * Holds the English texts for the Bluetooth way of adding a device: search, pairing, permissions,
 * location and the wifi step. It is also the model for the other languages, which import its type
 * and are checked against it, so a key added, renamed or removed here concerns their tables as
 * well. The texts contain no placeholders.
 */
import type { TextTable } from "../types";

/**
 * The satisfies check at the end tests the entries against TextTable without widening the table's
 * type to it, so typeof bluetoothTexts_en still lists these keys. ALREADY_HERE_IN_NOT_FOUND has a
 * _plural form without {{count}}: the count picks the form, one object or several, but is not
 * printed. PERMISSIONS_KYVO_BODY makes statements about how location data are handled, so it may
 * be reworded only as far as they stay true, and the translations must state the same. The remote
 * control keys named in DEVICE_NOT_FOUND_MODAL_DESCRIPTION, top left and bottom right, are an
 * instruction to follow literally.
 */
export const bluetoothTexts_en = {
  SEARCH_A_DEVICE: "Search for a device...",
  SEARCH_ADVICE: "Your phone must be near the device",
  SCAN_COMPLETE: "Search completed...",
  ADD_PRODUCT: "Add device",
  WAIT_PLEASE: "Please wait a few seconds",
  DEVICE_NOT_FOUND_TITLE: "Your device is not displayed",
  REPEAT_BUTTON: "Start again",
  GUIDE_TITLE: "Add a device",
  DEVICE_NOT_FOUND_MODAL_TITLE: "Item not found",
  DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Your object was not detected via Bluetooth. Please make sure that it is powered.\nIf it is, press the two buttons of the remote control (top left and bottom right) to turn its Bluetooth on again.\nThe light must then blink, and you can start again.",
  ACCEPT_PAIRING_TITLE: "Thank you for accepting the pairing",
  ACCEPT_PAIRING_BODY:
    "Pairing allows you to communicate with your engine.\nWithout it, you will not be able to continue.",
  PAIRING_FAILED_TITLE: "Didn't manage to match?",
  PAIRING_FAILED_BODY:
    "Reissue an add request. The installation cannot go on until your smartphone is paired with the motor.",
  PERMISSION_FINE_LOCATION_TITLE: "Localization is necessary to add and configure a Kyvo product",
  PERMISSION_FINE_LOCATION_BODY:
    "In order to allow the addition of a Kyvo device, you must grant location access",
  PERMISSION_KYVO_TITLE: "Permissions required",
  PERMISSIONS_KYVO_BODY:
    "Kyvo uses your location and nearby Wi-Fi devices in order to add and configure Kyvo devices.\nLocation data are not stored, not used for advertising and not given to third parties.",
  PERMISSION_NEUTRAL_BUTTON: "ask later",
  PERMISSION_ACCEPT_BUTTON: "I accept",
  PERMISSION_DENY_BUTTON: "I refuse",
  PERMISSIONS_REFUSED_TITLE: "Required permissions",
  PERMISSIONS_REFUSED_BODY:
    "The required permissions (location and nearby objects) were not granted to the application: to add or configure Kyvo objects, please allow them in the application's permission settings of your phone.",
  PERMISSIONS_REFUSED_OPEN_SETTINGS: "Show permissions",
  // For iPhones, which ask only once.
  BLUETOOTH_REFUSED_BODY:
    "You have not allowed Kyvo to use Bluetooth. To add or configure Kyvo devices, allow it in the app’s settings on your iPhone.",
  // Android up to 11 reports boards to apps only while the location is on.
  LOCATION_OFF_TITLE: "Turn on your phone’s location",
  LOCATION_OFF_BODY: "Your phone finds no device over Bluetooth while its location is switched off.",
  LOCATION_OFF_BUTTON: "Turn on location",
  ALREADY_HERE_IN_NOT_FOUND: "But an object of the same type is already associated with your account:",
  ALREADY_HERE_IN_NOT_FOUND_plural:
    "But these objects of the same type are already associated with your account:",
  // For boards of other devices than gates, on pages that all boards share.
  PLAIN_BLE_TESTING_CONNECTION: "Searching for your device on the Bluetooth network",
  PLAIN_BLE_TESTING_FAILED: "The Bluetooth connection of your device is not available",
  PLAIN_BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Check that your device is powered",
  PLAIN_BLE_ACTIVATE_BLE: "Check that the Bluetooth of your device is on",
  PLAIN_WIFI_NETWORKS_DISCOVERED: "Below is the list of networks found by your device",
  PLAIN_WIFI_POPUP_BODY: "By connecting your device to wifi, you can control it from anywhere 😉",
  PLAIN_DEVICE_NOT_FOUND_MODAL_DESCRIPTION:
    "Your object was not detected via Bluetooth. Please make sure that it is powered and that its Bluetooth is on, then start again.",
  PLAIN_ACCEPT_PAIRING_BODY:
    "Pairing allows you to communicate with your device.\nWithout it, you will not be able to continue.",
  PLAIN_PAIRING_FAILED_BODY:
    "Reissue an add request. The installation cannot go on until your smartphone is paired with the device.",
} satisfies TextTable;
