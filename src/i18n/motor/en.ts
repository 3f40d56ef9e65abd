import { settings } from "@/config/settings";
import type { TextTable } from "../types";

export const motorGuideTexts_en = {
  // Board search
  BLE_NOT_FOUND_HELP:
    "Press the button on your motor's electronic board for <b>8 seconds</b>. The <b>purple</b> LED then blinks.",
  BLE_NOT_FOUND_HELP_MORE:
    "<b>Attention</b>, the LED must not be white <b>before proceeding with the reset</b>. If it is, cut the power for 20 seconds.",

  // Start page and guide
  GUIDE_TITLE: "Before you start",
  STEP: "Stage",
  NEXT: "Next",
  BEFORE_PAIRING_TITLE: "Install your motorization on your gate",
  ALL_MANUALS_URL: settings.gateMotorPageUrl,
  BEFORE_PAIRING_BODY: "Download the leaflet and follow the instructions carefully.",
  DOWNLOAD_MANUAL: "Download the instructions",
  DOWNLOAD_MANUAL_POPUP_TITLE: "Download the instructions",
  DOWNLOAD_MANUAL_POPUP_DESCRIPTION: "Select your engine below.",
  TAKE_YOUR_WIFI_PASSWORD_TITLE: "Write down your wifi password",
  TAKE_YOUR_WIFI_PASSWORD_BODY:
    "Your wifi password will be requested at the end of the installation to connect your motorization.",
  GUIDE_STEP_1_TITLE: "Check the assembly of your motorization",
  GUIDE_STEP_1_DESCRIPTION:
    "Make sure that the motorization is correctly mounted on the gate and that every part is tight.",
  GUIDE_STEP_2_TITLE: "The motors must be engaged",
  GUIDE_STEP_2_DESCRIPTION: "Check the manual to find out how to engage the motor.",
  "GUIDE_STEP_2_QVN-438101_TITLE": "The motors must be engaged",
  "GUIDE_STEP_2_QVN-438101_DESCRIPTION":
    "Slide the Marix tab aside and insert the release key. Turn it to the left to engage the motor.",
  "GUIDE_STEP_2_QVN-438102_TITLE": "The engine must be engaged",
  "GUIDE_STEP_2_QVN-438102_DESCRIPTION":
    "Push the lever all the way in to engage the engine and turn the key counterclockwise to secure.",
  "GUIDE_STEP_2_QVN-438103_TITLE": "The motors must be engaged",
  "GUIDE_STEP_2_QVN-438103_DESCRIPTION":
    "Slide the Marix tab aside and insert the release key. Turn it to the left to engage the motor.",
  GUIDE_STEP_3_TITLE: "Nothing must obstruct the movement of the gate",
  GUIDE_STEP_3_DESCRIPTION:
    "During the whole adjustment, no person or object may be in the gate's movement zone.",

  // Motor test
  TEST_HEADER_TITLE: "Testing the installation",
  TEST_TITLE: "Test your installation",
  TEST_DESCRIPTION:
    "Before going any further, let's check the electrical connections together by opening the gate.",
  TEST_BUTTON_TEST: "Test",
  TEST_BUTTON_IGNORE: "Pass",
  TEST_CLOSING_TITLE: "Your gate closes first",
  TEST_CLOSING_DESCRIPTION:
    "It has to be closed to show that it opens. Keep out of its way: it closes now, and opens then.",
  TEST_M1_TITLE: "Does the first leaf of the gate open?",
  "TEST_M1_QVN-438102_TITLE": "Does the gate open?",
  TEST_M1_DESCRIPTION:
    "If the wiring is correct, the gate opens normally. Otherwise, you will hear the motor turning but the gate will not move.",
  "TEST_M1_QVN-438102_DESCRIPTION":
    "If the wiring is correct, the gate opens normally. Otherwise, you will hear the motor turning but the gate will not move.",
  TEST_M1_AGAIN_TITLE: "Let's check: does the first leaf of the gate open now?",
  "TEST_M1_QVN-438102_AGAIN_TITLE": "Let's check: does the gate open now?",
  TEST_M1_AGAIN_DESCRIPTION: "Following the modifications made, your gate leaf should open correctly.",
  "TEST_M1_QVN-438102_AGAIN_DESCRIPTION": "Following the changes made, your portal should open correctly.",
  TEST_AUTO_FIX_TITLE: "Automatic problem correction",
  TEST_AUTO_FIX_DESCRIPTION: "The settings are being changed. The polarity will be reversed.",
  TEST_M2_TITLE: "Now on to the second leaf: does it open?",
  TEST_M2_DESCRIPTION:
    "If the wiring is correct, the gate opens normally. Otherwise, you will hear the motor turning but the gate will not move.",
  TEST_M2_AGAIN_TITLE: "Let's check: does the second leaf of the gate open now?",
  TEST_M2_AGAIN_DESCRIPTION: "Following the modifications made, your gate leaf should open correctly.",
  TEST_MOTOR_SUCCESS_TITLE: "Your electrical installation is correct!",
  TEST_MOTOR_SUCCESS_DESCRIPTION: "Your gate opens correctly. The installation continues with self-learning.",
  TEST_MOTOR_SUCCESS_BUTTON: "Continue",
  CONTINUE: "Continue",
  TEST_ERROR_TITLE: "The gate still does not open, check your installation",
  TEST_ERROR_DESCRIPTION:
    "There are several ways to solve the problem.\n• Solutions: check the wiring, make sure that the motors are engaged and that nothing is blocking the gate.",
  TEST_TRY_AGAIN: "Try again",
  GATE_DID_OPEN_QUESTION: "Does your gate open?",
  GATE_DID_OPEN_DESCRIPTION:
    "If the wiring is correct, the gate opens normally. Otherwise, you will hear the motor turning but the gate will not move.",
  GATE_DID_OPEN_OK_BUTTON: "Yes it opens",
  GATE_DID_OPEN_ERROR_BUTTON: "The gate does not open",
  GATE_HAS_ONE_MOTOR: "The gate does not have a second leaf",
  GATE_HAS_ONE_MOTOR_POPUP_TITLE: "Do you only have one gate leaf?",
  GATE_HAS_ONE_MOTOR_POPUP_BODY:
    "With a single leaf, only one motor can be installed. The rest of the installation will be set up accordingly.\nYou can change this setting in the motor settings once the installation is finished.",
  GATE_HAS_ONE_MOTOR_POPUP_BUTTON: "My gate has only one leaf",
  IGNORE_BUTTON: "Pass",

  // Auto-learn
  AUTOLEARN_WARNING_HEARDER: "Warning",
  AUTOLEARN_WARNING_TITLE: "Before you start",
  AUTOLEARN_WARNING_DESCRIPTION:
    "- Stand near your gate\n- Check that the central and side stops are firmly fixed to the ground\n- Make sure that nothing will hinder the movements of the gate during the whole self-learning",
  AUTOLEARN_WARNING_START_BUTTON: "To start",
  AUTOLEARN_MAIN_HEARDER: "Self-learning",
  AUTOLEARN_MAIN_TITLE: "Self-learning in progress",
  AUTOLEARN_MAIN_DESCRIPTION: "Please be patient and do not touch anything during the process.",
  AUTOLEARN_STEP_0: "Initialization",
  AUTOLEARN_STEP_1: "1/3 side stop detection",
  AUTOLEARN_STEP_1_plural: "1/3 side stop detection",
  "AUTOLEARN_QVN-438102_STEP_1": "1/2 Measurement of opening length",
  AUTOLEARN_STEP_2: "2/3 stroke detection",
  "AUTOLEARN_QVN-438102_STEP_2": "2/2 Measuring the closure length",
  AUTOLEARN_STEP_3: "3/3 learning opening closing",
  AUTOLEARN_COMPLETE: "Self-learning successful!",
  AUTOLEARN_ERROR: "An error has occurred",
  AUTOLEARN_ACTION_NEEDED_DONE:
    "Once the problem is solved, run a new self-learning. If the error persists, contact customer service.",
  AUTOLEARN_ERROR_TYPE_1:
    "During the initialization phase, the M1 leaf did not find a stop after 60 seconds of closing.",
  AUTOLEARN_ERROR_TYPE_1_ACTION_NEEDED: "Check if the clutch or if a cable section is too weak",
  AUTOLEARN_REDO_BUTTON: "Redo self-study",
  AUTOLEARN_STOP_BUTTON: "Stop self-learning",
  GATE_MAY_MOVE_TITLE: "Your gate may still be moving",
  GATE_MAY_MOVE_BODY:
    "Keep clear of it, and stay within Bluetooth range: the app keeps trying to stop it. If it goes on moving, switch off its power. Without power, it stands still.",
  GATE_MAY_MOVE_WITHOUT_BLUETOOTH:
    "Keep clear of it. The app can’t stop it, because it can’t use your phone’s Bluetooth. If it goes on moving, switch off its power.",
  LEARNING_STOPPED_NOTICE:
    "The self-learning of your gate was stopped because the app had closed. Your gate still has to learn its way: start it again.",
  GATE_IS_LEARNING_TITLE: "Your gate is learning its way",
  GATE_IS_LEARNING_BODY: "It moves by itself until it has finished. Nothing else can move it meanwhile.",

  // Automatic closing
  AUTOCLOSE_TITLE: "Do you want your gate to close automatically?",
  AUTOCLOSE_QUESTION_1: "Yes, my gate will close automatically after 30 seconds",
  AUTOCLOSE_QUESTION_2: "No, I prefer to press again to close it",
  AUTOCLOSE_TIP: "This information can always be modified in your space",
  AUTOCLOSE_SORRY_TITLE: "Sorry, that's not possible 😢",
  AUTOCLOSE_SORRY_DESCRIPTION:
    "You asked for the automatic closing of your gate.\nFor safety reasons, automatic closing is not allowed without correctly installed photocells.",
  AUTOCLOSE_SORRY_DESCRIPTION_DEV:
    "[DEV] there is no verification at the moment, the value is taken into account",

  // Bluetooth activation
  ACTIVATE_BLUETOOTH_TITLE: "Enabling Bluetooth",
  ACTIVATE_BLUETOOTH_DESCRIPTION: "Bluetooth is necessary to easily configure your object.",
  ACTIVATE_BLUETOOTH_BUTTON: "Turn on Bluetooth",

  // Naming
  GIVE_NAME_HEADER: "name the device",
  GIVE_NAME_QUESTION: "What do you want to name your gate motor?",
  GIVE_NAME_OPTION_1_LABEL: "My portal",
  GIVE_NAME_OPTION_2_LABEL: "Property access",
  GIVE_NAME_CUSTOM: "Personalize...",

  // Wi-Fi set-up
  WIFI_HEADER_TITLE: "Connection to wifi",
  WIFI_CHOOSE_NETWORK_TITLE: "Choose the network you want to connect your device to",
  WIFI_CHOOSE_NETWORK: "Choose your network",
  WIFI_BUTTON_OK: "Yes, continue",
  WIFI_BUTTON_CHANGE_NETWORK: "Change WiFi network",
  WIFI_YOUR_NETWORK: "Your network",
  WIFI_CHOOSE_NETWORK_POPUP_TITLE: "Select wifi network",
  WIFI_NETWORKS_DISCOVERED: "Below is the list of networks found by your engine",
  WIFI_WAITING_SCAN_RESPONSE: "WIFI search in progress...",
  WIFI_NO_NETWORKS_RETRY_TITLE: "No WiFi network discovered.",
  WIFI_NO_NETWORK_FOUND: "No network found.\nThe wifi reception is too weak for a network to be detected.",
  WIFI_PASSWORD_TITLE: "Enter the network password {{networkName}}",
  WIFI_CONNECT_BUTTON: "Connection",
  WIFI_CONNECTING: "Connection in progress...",
  WIFI_CONNECTING_MESSAGE: "Please wait",
  WIFI_CONNECTION_SUCCESS: "Connection successful",
  WIFI_AUTH_FAILED: "Authentication failed",
  WIFI_AUTH_FAILED_MESSAGE: "Please try again",
  OBJECT_EXISTS_ERROR_TITLE: "Error of creation",
  OBJECT_EXISTS_ERROR: "An object with the same identifier is already present on the server.",
  WIFI_POPUP_TITLE: "You will miss the most important thing!",
  WIFI_POPUP_BODY:
    "By connecting your motorization to wifi, you can open your gate from anywhere: office, vacation spot, etc. Never miss a package again 😉",
  WIFI_POPUP_BUTTON_OK: "Connect to wifi",
  PAIRING_COMPLETE: "Your installation is complete!",
  WIFI_TITLE: "Is this the network you want to connect your device to?",
  WIFI_DESCRIPTION: "to define",
  WIFI_SCANNING: "Scanning...",
  WIFI_NETWORKS_DISCOVERED_PREVIOUS: "Choose a WIFI network, among those detected by the motorization, below",
  WIFI_NO_NETWORKS_RETRY_BODY: "\n\nPlease try again in a few seconds.",
  WIFI_NO_PASSWORD: "My network does not have a password",

  // Creation in the cloud
  CREATE_ON_SERVER_FIRST_HEADER: "Registration",
  CREATE_ON_SERVER_FIRST_TITLE: "Identification of your Motorization",
  CREATE_ON_SERVER_FIRST_BODY: "Click the identify button below",
  CREATE_ON_SERVER_FIRST_BUTTON: "Identify",
  CREATE_ON_SERVER_FIRST_PROGRESS: "in progress...",
  CREATE_ON_SERVER_FIRST_FAIL_EXISTS: "Error: your engine is already associated with your account",
  CREATE_ON_SERVER_FIRST_FAIL_EXISTS_ELSEWHERE:
    "Error: your engine is already linked to another user.\nPlease contact customer service.\nAn e-mail with the information that our after-sales service needs to help you will be generated, please send it.",
  REQUESTING_TITLE: "Please wait a few moments",
  REQUESTING_BODY: "Your motorization is being identified. This can take up to one minute.",
  CYLINDER_AUTOCREATED_OK: "Object created",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_TITLE: "Object is already present",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_BODY:
    "Your motorization is already known.\nDelete the object to continue.",
  CREATE_ABORT_BUTTON: "To end",
  CYLINDER_AUTOCREATED_OBJECT_EXISTS_ELSEWHERE: "Error: the object is already present on another account",
  CLIENT_SERVICE_MAIL_SUBJECT: "Kyvo - Motorization - object present on server - {{userId}}",
  CLIENT_SERVICE_MAIL_BODY:
    "the motor\n'{{motorId}}'\nis already present on an account while the user '{{userId}}' is going through the add process\n\nError reported on {{date}}",
  CREATE_PROGRESS_SENDING: "...",
  CREATE_PROGRESS_OBJECT_EXISTS_ELSEWHERE: "This engine is already associated with another account",
  REQUESTING: "sending data",
  CREATE_DELETE_EXISTING: "Delete object",

  // Assisted installation of jack motors
  CYLINDERS_PROBLEM_TITLE: "Do you have a problem with your cylinder motor?",
  CYLINDERS_PROBLEM_BODY: "",
  CYLINDER_PROBLEM_CREATE_OBJECT_TITLE: "Addition Object",
  CYLINDER_PROBLEM_CREATE_OBJECT_BODY: "in progress ...",
  CYLINDERS_GIVE_ID_HEADER: "Motorization identifier",
  CYLINDERS_GIVE_ID_TITLE: "Please indicate this identifier number to our Customer Service.",
  CYLINDERS_GIVE_ID_BUTTON: "I gave the identifier",
  CYLINDER_WIZARD_RESUME_HEADER: "Cylinder motorization",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE: "Update request",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_BODY:
    "Customer service is processing your request and carrying out several operations.\nWait for its confirmation before pressing the next button.",
  CYLINDER_WIZARD_WAIT_FIRMWARE_UPDATE_READING: "FIRMWARE No.",
  CYLINDERS_GENERIC_HEADER: "Cylinder motorization",
  CYLINDER_WIZARD_RESUME_TITLE: "Updated",
  CYLINDER_WIZARD_RESUME_BODY:
    "Customer service has finished the operations. You can resume the installation of your motorization.",
  CYLINDER_WIZARD_RESUME_BUTTON: "Resume installation",
  CYLINDER_PHYSICAL_STOPS_HEADER: "Determine the stops",
  CYLINDER_PHYSICAL_STOPS_SINGLE_HEADER: "Determine the stop",
  CYLINDER_PHYSICAL_STOPS_TITLE_1: "Determine the maximum opening position for the first leaf.",
  CYLINDER_PHYSICAL_STOPS_BODY: "This position of the leaf allows you to establish the location of the stop.",
  CLOSE: "Close",
  STOP: "Stop",
  OPEN: "Open",
  CYLINDER_PHYSICAL_STOPS_BUTTON: "Validate position",
  CYLINDER_PHYSICAL_STOPS_TITLE_2: "Now on to the second leaf: determine its maximum opening position.",
  CYLINDER_PHYSICAL_STOPS_END_TITLE: "Lock the stops.",
  CYLINDER_PHYSICAL_STOPS_SINGLE_END_TITLE: "Lock the stopper.",
  CYLINDER_PHYSICAL_STOPS_END_BODY:
    "Lock the stop firmly with a size 13 wrench where it stopped. The stop is now fixed. Do the same on the other motor.",
  CANCEL_INSTALLATION_TITLE: "Are you sure you want to stop your installation now?",
  CANCEL_INSTALLATION_BODY: "Your engine will not be able to install correctly.",
  CANCEL_CONFIRM_BUTTON: "Stop installation",
  CANCEL: "Cancel",
  CYLINDER_STAY_CONNECTED_OR_NOT_TITLE: "Would you like to keep your engine connected?",
  CYLINDER_STAY_CONNECTED_OR_NOT_BODY:
    "By choosing to keep the internet connection of your engine you will benefit from....",
  CYLINDER_STAY_CONNECTED_OR_NOT_HEADER: "Connected motorization",

  // Settings home
  SETTINGS_PARAMETERS_HEADER: "Motorization parameters",
  SETTINGS_REMOTE_CONTROLLER_MENU: "Remote controls",
  SETTINGS_ADVANCED_PARAMETERS: "Advanced settings",
  WIFI_PARAMETER_SIGNAL: "Wifi signal",
  FIRMWARE_VERSION: "Firmware version",
  BOARD_MODEL: "Model",
  PARAMETERS: "Settings",
  SETTINGS_SHARE_OPEN_HEADER: "Share opening",

  // Bluetooth needed for the advanced settings
  BLE_MANDATORY_TITLE: "Are you near your gate?",
  BLE_MANDATORY_DESCRIPTION:
    "For security reasons, advanced parameter settings are made next to your gate and via Bluetooth.",
  BLE_NOT_ENABLED_ON_DEVICE: "Bluetooth is not activated on your device!",
  BLE_ACTIVATE_PLEASE: "Activate bluetooth on your device",
  BLE_NEAR_BUTTON_LABEL: "Yes, I'm nearby",
  BLE_ACTIVATE_LABEL: "Enable Bluetooth",

  // Advanced settings
  ADVANCED_PARAMETERS_HEADER: "Advanced settings",
  ADVANCED_PARAMETERS_DESCRIPTION:
    "These settings require the activation of Bluetooth on your phone and on the motorization",
  ADVANCED_PARAMETERS_AUTO_LEARN_BUTTON: "Start auto-learning",
  SETTINGS_SELF_CLOSING_MENU: "Automatic closing",
  SETTINGS_SELF_CLOSING_MENU_DESCRIPTION: "Automatically close your portal after a specified period of time",
  SETTINGS_SELF_CLOSING_MENU_DELAY: "Closing time",
  MOTOR_SETTINGS: "Motor settings",
  ADVANCED_PARAMETERS_PHOTOELECTRIC_SENSOR: "Photocells",
  ADVANCED_PARAMETERS_PHOTOELECTRIC_DESCRIPTION: "Activate photocells when opening the gate",
  ADVANCED_PARAMETERS_CLOSE_LAG: "Closing offset",
  ADVANCED_PARAMETERS_CLOSE_LAG_DESCRIPTION:
    "Modify if the gate leaves do not close correctly one after the other",
  ADVANCED_PARAMETERS_FLASH_DELAY: "Pre-flashing time",
  ADVANCED_PARAMETERS_FLASH_DELAY_DESCRIPTION:
    "Increase the delay to 3 seconds between the opening command and the gate moving",
  WIFI_PARAMETERS_MENU: "Wifi settings",
  HISTORY_MENU_TITLE: "History of events",
  BATTERY_LEVEL: "Battery level",
  DISCONNECT_FROM_INTERNET: "Delete connected mode",
  MOTOR_SETTINGS_HEADER: "Motor settings",
  ADVANCED_PARAMETERS_MOTOR_DESCRIPTION:
    "These settings are to be changed sparingly, in case of problems or for a particular use. Any change triggers self-learning.",
  ADVANCED_PARAMETERS_SINGLE_WING: "A single leaf",
  ADVANCED_PARAMETERS_SINGLE_WING_SUBTITLE: "Only one motor is installed",
  ADVANCED_PARAMETERS_STRENGTH: "Strength",
  ADVANCED_PARAMETERS_STRENGTH_DESCRIPTION:
    "Increase the value if your gate stops for no reason or in the event of strong wind",
  ADVANCED_PARAMETERS_SPEED: "Speed",
  ADVANCED_PARAMETERS_SPEED_DESCRIPTION:
    "Be careful, by increasing speed you increase the risks in the event of an impact.",
  ADVANCED_PARAMETERS_ACCELERATION: "Acceleration",
  ADVANCED_PARAMETERS_ACCELERATION_DESCRIPTION:
    "Be careful, by increasing the acceleration you increase the risks in the event of an obstacle.",
  ADVANCED_PARAMETERS_DECELERATION: "Slow motion running",
  ADVANCED_PARAMETERS_DECELERATION_DESCRIPTION: "Reduce the value if your gate reaches the stop too quickly",
  ADVANCED_PARAMETERS_STOP_TOLERANCE: "Stop tolerance",
  ADVANCED_PARAMETERS_STOP_TOLERANCE_DESCRIPTION:
    "Increase the value if you receive an obstacle error when there is none and the gate is close to the stop",
  ADVANCED_PARAMETERS_CONFIRM_CHANGE_TITLE: "Are you sure you want to change this value?",
  ADVANCED_PARAMETERS_CONFIRM_CHANGE_DESCRIPTION:
    "This change alters how the motors of your gate behave. For it to be taken into account, you must run self-learning.",
  MOTOR_SETTINGS_WARNING: "Modifying these parameters results in self-learning.",

  // Closing delay
  DELAY_QUESTION: "How long do you want your gate to remain fully open?",
  SECONDE: "{{value}} seconds",
  MINUTE: "{{value}} minutes",

  // Sharing the opening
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
  GENERATE_CODE_POPUP_BUTTON_COPY: "Copy code",
  GENERATE_CODE_POPUP_BUTTON_SHARE: "Share",
  GENERATE_CODE_POPUP_INPUT_LABEL: "Code",

  // Remote controls
  REMOTE_CONTROLLER_HEADER: "Remote",
  REMOTE_NEW: "New Remote Control",
  REMOTE_DELETE_ALL: "Erase all remotes",
  REMOTE_DELETE_TITLE: "Stand near your gate",
  REMOTE_DELETE_DESCRIPTION:
    "In order to carry out this operation, you must be located a maximum of 10 meters from your gate motorization.",
  REMOTE_DELETE_BUTTON: "Delete all",
  REMOTE_DELETE_POPUP_TITLE: "Are you sure you want to delete all your remotes?",
  REMOTE_DELETE_POPUP_PROCESS_TITLE: "Deletion in progress...",
  REMOTE_DELETE_POPUP_PROCESS_COMPLETE: "Deletion complete!",
  ADD_REMOTE_PROGRAM_HEADER: "Programming",
  BEFORE_STARTING: "Before you start",
  ADD_REMOTE_PREPARE_DESCRIPTION:
    "Stand near your gate motor, with the remote control to be programmed ready in your hand.",
  START_BUTTON: "To start",
  ADD_REMOTE_PROGRAM_TITLE_FULL: "Press the button on the remote control for full opening",
  ADD_REMOTE_PROGRAM_DESCRIPTION_FULL: "Press the button you want to open your gate completely.",
  ADD_REMOTE_EXAMPLE: "Example",
  ADD_REMOTE_TOTAL_OPEN: "Total opening",
  ADD_REMOTE_HALF_OPEN: "Pedestrian opening",
  ADD_REMOTE_COMPLETE_TITLE:
    "The button for total opening is accepted 👍\nThe next button is for pedestrian opening",
  ADD_REMOTE_COMPLETE_BODY:
    "The button for pedestrian opening is assigned automatically: it is the button after the one for total opening.",
  ADD_REMOTE_ERROR_BODY: "The remote control was not programmed. Do you want to start again?",
  RESTART: "Start again",
  ADD_REMOTE_PROGRAM_TITLE_PARTIAL: "Press another button on the remote control for pedestrian opening",
  ADD_REMOTE_PROGRAM_DESCRIPTION_PARTIAL:
    "Press the button you want to open your gate completely. It must be different from the one for total opening.",
  REMOTE_FULL_OPEN: "Opening the gate",
  REMOTE_FULL_OPEN_DESCRIPTION: "Program a remote control button to fully open the gate",
  REMOTE_PARTIAL_OPEN: "Pedestrian opening",
  REMOTE_PARTIAL_OPEN_DESCRIPTION: "Program a remote control button to open a single gate leaf",
  REMOTE_DELETE_HEADER: "Preparation",
  DELETE: "DELETE",
  PREPARE: "Preparation",
  ADD_REMOTE_PREPARE_HEADER: "Preparation",
  ADD_REMOTE_PRESS_2_BUTTONS_TITLE: "Press the 2 buttons on the remote control",
  ADD_REMOTE_PRESS_2_BUTTONS_BODY: "Simultaneously press the top left and bottom right buttons.",
  PRESS_REMOTE_BUTTON_TITLE: "Press the button on the remote control",
  PRESS_REMOTE_BUTTON_DESCRIPTION: "Press the button you want to open your gate completely.",

  // Bluetooth connection check
  BLE_TESTING_CONNECTION: "Searching for the portal on the Bluetooth network",
  BLE_TESTING_SEARCH: "research in progress...",
  BLE_TESTING_FAILED: "The Bluetooth connection of your portal is not available",
  BLE_TESTING_NOT_CONNECTED_CHECK_ELECTRICITY: "Check that your gate is electrically connected",
  BLE_ACTIVATE_BLE: "Activate bluetooth using the remote control",
  BLE_ACCEPT_PAIRING: "Accept the Bluetooth pairing request",
  BLE_REDO_TEST: "Start again",
  "BLE_TESTING_CONNECTION LOST": "Bluetooth connection was lost",

  // Dashboard card
  MOTOR_STATUS_closed: "Gate closed",
  MOTOR_STATUS_closing: "Closure in progress",
  MOTOR_STATUS_open: "Open gate",
  MOTOR_STATUS_opening: "Opening in progress",
  "MOTOR_STATUS_half-open": "Pedestrian crossing open",
  MOTOR_STATUS_middle: "open {{percent}} %",
  MOTOR_STATUS_unknown: "status unknown",
  MOTOR_STATUS_undefined: "",
  DISCONNECTED: "Disconnected object",
  WIFI_NOT_SET_TITLE: "Your portal is not connected to wifi",
  WIFI_NOT_SET_DESCRIPTION: "You cannot access all its features",
  WIFI_NOT_SET_BUTTON: "Connect to WiFi",
  ERROR_WIDGET_OK_FIXED_BUTTON: "Ok, that's it!",
  ERROR_WIDGET_MORE_INFOS: "Learn more",
  ERROR_AUTOLEARN_REQUIRED_TITLE: "Auto-learning is required",
  ERROR_AUTOLEARN_REQUIRED_BODY: "You must restart complete auto-learning to use your motorization",
  ERROR_AUTOLEARN_REQUIRED_BUTTON: "Start auto-learning",
  ERROR_WIDGET_TITLE: "Three....",

  // Maintenance card
  MAINTENANCE_WIDGET_TITLE: "Think about it!",
  MAINTENANCE_WIDGET_BODY: "Maintaining your engine will increase its longevity.",
  MAINTENANCE_HOW_TO: "How to do it?",
  MAINTENANCE_HOW_TO_URL: settings.gateMotorPageUrl,
  MAINTENANCE_DONE_BUTTON: "It's done !",

  // Error screens
  ERROR_DETAILS_HEADER_TITLE: "Errors",
  ERROR_DETAILS_TITLE: "An error has occurred",
  ERROR_CODE_PREFIX: "ERROR CODE",
  ERROR_DETAILS_FIXED_BUTTON: "The problem is solved",

  // Notifications
  PN_ERROR_OK_BUTTON: "Ok, it’s settled!",
  PN_ERROR_MORE_BUTTON: "Learn more",
  OBJECT_ERROR_ON: "Error on",
  OBJECT_DELETED_SINCE: "Item since deleted!",
  OBJECT_DELETED: "Item deleted",

  // Command history
  HISTORY_GATE_OPEN: "The portal opened with $t(motor:{{origin}})",
  "HISTORY_GATE_HALF-OPEN": "The pedestrian crossing opened with $t(motor:{{origin}})",
  HISTORY_GATE_CLOSE: "The portal closed with $t(motor:{{origin}})",
  HISTORY_GATE_STOP: "The portal was stopped with $t(motor:{{origin}})",
  HISTORY_GATE_AUTOLEARN: "Self-learning",
  HISTORY_ORIGIN_REMOTE: "the remote control",
  HISTORY_ORIGIN_SERVER_MOBILE: "the Kyvo app",
  HISTORY_EMPTY: "Nothing has happened yet.",
  REMOTE_DELETE_FAILED_BODY: "A remote that is left still opens your gate. Stay near the gate and try again.",
  REMOTE_DELETE_FAILED_TITLE: "Not all remotes were deleted",
  SETTING_NOT_TAKEN: "Your gate has kept its setting. Stay near it and try again.",
  SETTING_NOT_READ_BACK: "The gate couldn't say whether it took the setting. Stay near it and look again.",
  SETTINGS_NOT_ALL_TAKEN: "Your gate hasn't confirmed every setting",
  SETTINGS_TAKEN: "Taken: {{settings}}.",
  SETTINGS_KEPT: "Kept as they were: {{settings}}.",
  SETTINGS_NOT_READ_BACK: "The gate couldn't say whether it took: {{settings}}.",
  CREATE_FAILED_BODY:
    "Your motor could not be registered. Check that your phone is online and near the gate, then try again.",
  "DEV SKIP AUTOLEARNING": "DEV SKIP AUTOLEARNING",
  ON_Y_VA: "Let's go! Self-learning is about to start.",
  NOTIFICATION_ACCEPT_BUTTON: "Open",
  CALL_DECLINE: "Dismiss",
} satisfies TextTable;
