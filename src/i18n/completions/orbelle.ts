/*
 * Builds the registration of the `orbelle` namespace, with a different amount of text for each
 * language. English gets a full table plus a small supplement, French gets the supplement alone,
 * and the five other languages get just the gateway card's command and state labels. The French
 * table is imported as a type, so it shapes the English keys at compile time and adds nothing at
 * run time. The parts are joined once, when the module loads, into the single exported object.
 */
import type { orbelleTexts_fr } from "../orbelle/fr";
import type { Language, Registration, Translated } from "../types";

/**
 * French is the reference for the keys here: the annotation derives this table's shape from the
 * French one, so a key is added or renamed there first. Odd spellings such as RESET_DESRIPTION and
 * the space in "BLE_TESTING_CONNECTION LOST" are part of the lookup key and have to match their
 * callers. Slots are filled by name: `value` at 30 turns SECONDE into "30 seconds". The 13 mm
 * limit for the magnets stands here for swing gates and in the supplement for sliding gates and
 * garage doors, so a new limit means editing all three.
 */
const en: Translated<typeof orbelleTexts_fr> = {
  GUIDE_TITLE: "Installation guide",
  STEP: "Step",
  NEXT: "Next",
  GUIDE_STEP_1_TITLE: "Wire the module",
  GUIDE_STEP_1_DESCRIPTION:
    "Switch off the power supply of your motorization, then connect the module as shown in the manual.",
  GUIDE_STEP_2_TITLE: "Fit the opening sensor",
  GUIDE_STEP_2_DESCRIPTION: "Choose your type of opening to see where to fix the magnets.",
  GUIDE_SWING_BUTTON_LABEL: "Swing gate",
  GUIDE_SWING_POPUP_TITLE: "For a swing gate",
  GUIDE_SWING_POPUP_DESCRIPTION:
    "Close the gate.\nFix the passive magnet on the gate and its counterpart on the ground, with at most 13 mm between the magnets, without letting them touch.",
  GUIDE_SLIDE_BUTTON_LABEL: "Sliding gate",
  GUIDE_GARAGE_BUTTON_LABEL: "Garage door",
  GUIDE_STEP_3_TITLE: "Switch the power back on. The LED must blink.",
  GUIDE_STEP_3_DESCRIPTION: "",
  GUIDE_STEP_3_BUTTON_OK: "The LED is blinking",
  GUIDE_STEP_3_BUTTON_NOK: "The LED is not blinking",
  GUIDE_LED_NOK_POPUP_TITLE: "The LED is not blinking",
  GUIDE_LED_NOK_POPUP_DESCRIPTION:
    "If the LED is steady, press the button 5 times quickly.\n\nIf the LED is off, check the wiring.",
  IGNORE_BUTTON: "Skip",
  BLE_NOT_FOUND_HELP: "Check that the module is powered and that its LED is blinking, then search again.",
  PARAMETERS: "Settings",
  SETTINGS_PARAMETERS_HEADER: "Settings",
  SETTINGS_SHARE_OPEN_HEADER: "Share opening",
  SETTINGS_SELF_CLOSING_MENU: "Automatic closing",
  SETTINGS_SELF_CLOSING_MENU_DESCRIPTION: "Automatically close your gate after a set period of time",
  SETTINGS_SELF_CLOSING_MENU_DELAY: "Closing time",
  SETTINGS_TIME_OPENING_MENU_DELAY: "Opening time",
  SETTINGS_REMOTE_CONTROLLER_MENU: "Remote controls",
  SETTINGS_ADVANCED_PARAMETERS: "Advanced settings",
  SETTINGS_ALERT_OPEN_PORTAL_TITLE: "Open gate alert",
  SETTINGS_ALERT_OPEN_PORTAL_DESCRIPTION: "Receive an alert when the gate stays open",
  SETTINGS_ALERT_OPEN_PORTAL_DELAY: "Delay before the alert",
  SETTINGS_PARAMETERS_WIFI_ACCESS: "Change the Wi-Fi settings",
  ADVANCED_PARAMETERS_DESCRIPTION: "",
  DELAY_QUESTION: "How long do you want your gate to remain fully open?",
  SECONDE: "{{value}} seconds",
  SHARE_HEADER: "Share",
  SHARE_WITH_CODE: "With a one-time use code",
  SHARE_WITH_CODE_DESCRIPTION:
    "Give this code to your guest. They can open your gate by scanning your QR code.",
  SETTINGS_SHARE_ANSWER_QUESTION: "How long do you want this code to be usable?",
  SETTINGS_SHARE_ANSWER_1: "24h",
  SETTINGS_SHARE_ANSWER_2: "1 week",
  SETTINGS_SHARE_ANSWER_3: "Always",
  SETTINGS_SHARE_ANSWER_4: "Custom",
  GENERATE_CODE: "Generate the code",
  GENERATE_CODE_POPUP_TITLE: "Opening code",
  GENERATE_CODE_POPUP_DESCRIPTION: "Send this code to the person.",
  GENERATE_CODE_POPUP_INPUT_LABEL: "Code",
  GENERATE_CODE_POPUP_BUTTON_COPY: "Copy code",
  GENERATE_CODE_POPUP_BUTTON_SHARE: "Share",
  BEFORE_STARTING: "Before you start",
  ACTIVATE_BLUETOOTH_TITLE: "Enabling Bluetooth",
  ACTIVATE_BLUETOOTH_DESCRIPTION: "Bluetooth is necessary to easily configure your object.",
  ACTIVATE_BLUETOOTH_BUTTON: "Turn on Bluetooth",
  PREPARE: "Preparation",
  START_BUTTON: "Start",
  GIVE_NAME_HEADER: "name the device",
  GIVE_NAME_QUESTION: "Give the doorkeeper a name",
  GIVE_NAME_OPTION_1_LABEL: "My doorkeeper",
  GIVE_NAME_OPTION_2_LABEL: "Hall access",
  GIVE_NAME_CUSTOM: "Personalize...",
  WIFI_HEADER_TITLE: "Connection to wifi",
  PAIRING_COMPLETE: "Your installation is complete!",
  WIFI_TITLE: "Is this the network you want to connect your device to?",
  WIFI_DESCRIPTION: "Your module will use this network to communicate with the application.",
  WIFI_BUTTON_OK: "Yes, continue",
  WIFI_BUTTON_CHANGE_NETWORK: "Change WiFi network",
  WIFI_PASSWORD_TITLE: "Enter the password of the network {{networkName}}",
  WIFI_NO_PASSWORD: "My network does not have a password",
  WIFI_CONNECT_BUTTON: "Connect",
  WIFI_NOT_SET_TITLE: "Your module is not connected to wifi",
  WIFI_NOT_SET_DESCRIPTION: "You cannot access all its features",
  WIFI_NOT_SET_BUTTON: "Connect to WiFi",
  WIFI_POPUP_TITLE: "You will miss the most important thing!",
  WIFI_POPUP_BODY: "By connecting your module to wifi, you can open your gate from anywhere 😉",
  WIFI_POPUP_BUTTON_OK: "Connect to wifi",
  WIFI_CONNECTING: "Connection in progress...",
  WIFI_CONNECTING_MESSAGE: "Please wait",
  WIFI_CONNECTION_SUCCESS: "Connection successful",
  WIFI_PARAMETERS_MENU: "Wi-Fi settings",
  WIFI_PARAMETER_SIGNAL: "Wi-Fi signal",
  LINK_QR_TITLE: "Configuration",
  LINK_QR_QUESTION:
    "Would you like to be able to operate your opening module during a call through a QR code?",
  CONNECT_HEADER_TITLE: "Object registration",
  CREATE_ON_SERVER_REQUEST: "Connecting to the server...",
  CREATE_ON_SERVER_OBJECT_EXIST: "This device is already present on the account",
  CREATE_ON_SERVER_OBJECT_EXIST_ELSEWHERE: "This device is already present on another account",
  EXECUTE_COMMAND: "Send a command",
  OPEN_STATUS: "Open",
  OPENING_STATUS: "Opening in progress",
  CLOSED_STATUS: "Closed",
  CLOSING_STATUS: "Closing in progress",
  RESET_HEADER: "Change the settings",
  RESET_TITLE: "Press the Reset button for 5 seconds",
  RESET_DESRIPTION:
    "To change the Wi-Fi settings of your module, it must be reset first. You can then connect it again with the new settings.",
  RESET_BUTTON: "Reconnect your module",
  BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Check that your gate is electrically connected",
  BLE_ACTIVATE_BLE: "Activate bluetooth using the remote control",
  BLE_ACCEPT_PAIRING: "Accept the Bluetooth pairing request",
  BLE_REDO_TEST: "Start again",
  "BLE_TESTING_CONNECTION LOST": "Bluetooth connection was lost",
  OPEN_BLUETOOTH_SETTINGS: "Open the Bluetooth settings",
  BLE_TESTING_FAILED: "The Bluetooth connection of your module is not available",
};

/** Asked for by the guide, the registration step and the subscription checkout. */
const missing_en = {
  GUIDE_SLIDE_POPUP_TITLE: "For a sliding gate",
  GUIDE_SLIDE_POPUP_DESCRIPTION:
    "Close the gate.\nFix the passive magnet on the gate and its counterpart on the pillar, with at most 13 mm between the magnets, without letting them touch.",
  GUIDE_GARAGE_POPUP_TITLE: "For a garage door",
  GUIDE_GARAGE_POPUP_DESCRIPTION:
    "Close the door.\nFix the passive magnet on the door and its counterpart on the frame, with at most 13 mm between the magnets, without letting them touch.",
  "CREATE ON SERVER": "Register the device",
  PAYMENT_CANCELLED: "Payment cancelled",
  PAYMENT_RETRY: "Try again",
  PAYMENT_ABORT: "Give up",
};

/**
 * The direction is reversed for this supplement: English is the reference, and its inferred type
 * sets the keys expected in French. Add a text to `missing_en` first, then here. The `\n` in the
 * two guide descriptions separates closing the gate or door from fixing the magnets, so keep it
 * when rewording. The same eight French texts also stand in the `orbelle` group of
 * `completions_fr`; the 13 mm limit, for instance, has to change in both.
 */
const missing_fr: Translated<typeof missing_en> = {
  GUIDE_SLIDE_POPUP_TITLE: "Pour un portail coulissant",
  GUIDE_SLIDE_POPUP_DESCRIPTION:
    "Fermez le portail.\nFixez l’aimant passif sur le portail et son pendant sur le pilier, avec 13 mm au maximum entre les aimants, sans qu’ils se touchent.",
  GUIDE_GARAGE_POPUP_TITLE: "Pour une porte de garage",
  GUIDE_GARAGE_POPUP_DESCRIPTION:
    "Fermez la porte.\nFixez l’aimant passif sur la porte et son pendant sur le cadre, avec 13 mm au maximum entre les aimants, sans qu’ils se touchent.",
  "CREATE ON SERVER": "Enregistrer l’appareil",
  PAYMENT_CANCELLED: "Paiement annulé",
  PAYMENT_RETRY: "Réessayer",
  PAYMENT_ABORT: "Abandonner",
};

/** What the gateway's card says every day. */
type CardTexts = Pick<
  typeof en,
  "EXECUTE_COMMAND" | "OPEN_STATUS" | "OPENING_STATUS" | "CLOSED_STATUS" | "CLOSING_STATUS"
>;

/**
 * The `Record` type demands an entry for every language other than English and French, each with
 * all five labels. Adding a language to `Language` therefore stops this from compiling until its
 * card is written, which keeps a card from being left half translated. OPEN_STATUS and
 * CLOSED_STATUS describe a gate at rest, OPENING_STATUS and CLOSING_STATUS one that is moving: in
 * Dutch "Open" against "Gaat open". The Italian, Dutch and Portuguese labels are repeated in those
 * languages' own completion tables, so change them together.
 */
const card: Record<Exclude<Language, "en" | "fr">, CardTexts> = {
  it: {
    EXECUTE_COMMAND: "Invia un comando",
    OPEN_STATUS: "Aperto",
    OPENING_STATUS: "Apertura in corso",
    CLOSED_STATUS: "Chiuso",
    CLOSING_STATUS: "Chiusura in corso",
  },
  de: {
    EXECUTE_COMMAND: "Befehl senden",
    OPEN_STATUS: "Offen",
    OPENING_STATUS: "Wird geöffnet",
    CLOSED_STATUS: "Geschlossen",
    CLOSING_STATUS: "Wird geschlossen",
  },
  es: {
    EXECUTE_COMMAND: "Enviar una orden",
    OPEN_STATUS: "Abierto",
    OPENING_STATUS: "Apertura en curso",
    CLOSED_STATUS: "Cerrado",
    CLOSING_STATUS: "Cierre en curso",
  },
  nl: {
    EXECUTE_COMMAND: "Opdracht sturen",
    OPEN_STATUS: "Open",
    OPENING_STATUS: "Gaat open",
    CLOSED_STATUS: "Gesloten",
    CLOSING_STATUS: "Gaat dicht",
  },
  pt: {
    EXECUTE_COMMAND: "Enviar um comando",
    OPEN_STATUS: "Aberto",
    OPENING_STATUS: "Abertura em curso",
    CLOSED_STATUS: "Fechado",
    CLOSING_STATUS: "Fecho em curso",
  },
};

/**
 * The two English tables share no key today; if one were added to both, the text from `missing_en`
 * would win because it is spread last. Note that "CREATE ON SERVER" and CREATE_ON_SERVER_REQUEST
 * are different keys. Spreading `card` after `en` and `fr` cannot overwrite them, since its type
 * excludes both languages. The result holds seven languages: two written out here and five from
 * `card`.
 */
export const orbelleCompletions: Registration = {
  namespace: "orbelle",
  texts: { en: { ...en, ...missing_en }, fr: missing_fr, ...card },
};
