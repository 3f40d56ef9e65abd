import { settings } from "@/config/settings";
import type { TextTable } from "../types";

export const doorkeeperTexts_en = {
  ADD_DOORKEEPER: "Add a video doorman",
  READ_SCAN_INSTRUCTIONS:
    "Please scan the QR code located on your device in order to authenticate it and initiate the pairing process",
  SCAN_DOORKEEPER_OK: "Your video doorman is authenticated",
  SCAN_DOORKEEPER_CODE_UNKNOWN: "The scanned code is not recognized.",
  SCAN_RESTART: "restart",
  SHOW_QRCODE_TO_DOORKEEPER:
    "Present the QR Code displayed to your Video Door Phone.\nIt must give a BEEP within 30 s of seeing the code.\nOnce it has beeped, you may press the next button.",
  NO_BEEP: "If you did not hear the acknowledgment BEEP, press Back and check the WiFi password entered",
  CREATION_COMPLETE: "Video doorman has been added...",
  CREATION_ERROR_GENERIC: "An error occurred while adding the video door phone",
  SHOW_CREATED_DOORKEEPER: "View video doorman",
  SETUP_TITLE: "Connection",
  SETUP_TEXT:
    "Check that all connections on the board are made correctly.\nIn case of doubt, please consult <1>the instructions</1>.",
  CONTINUE: "Continue",
  INSTRUCTIONS_URL: settings.pages.doorPhoneInstructions,
  PRE_INSTALL_STEP_2_TITLE: "Before you start",
  PRE_INSTALL_STEP_2_TEXT:
    "Check that all smart support indicators are green.\nIn case of doubt, please consult <1>the instructions</1>.",
  LET_S_GO: "Let's go !",
  ADVICES_TITLE: "Advice",
  ADVICES_TEXT:
    "- Set the volume of the outdoor station's loudspeaker before the final installation.\n\n- Do not point the camera straight at the sun or at a reflecting surface.\n\n- Check that all indicators of the smart support are blue.",
  WIFI_CONNECT_TITLE: "WIFI connection",
  WIFI_CONNECT_INNER_TITLE: "Connect your videophone to WiFi",
  WIFI_CONNECT_TEXT:
    "Connect your videophone to Wi-Fi:\n- go to the Wi-Fi menu;\n- a QR code is shown on the screen.",
  CONNECT_WIFI_LI_1_TEXT: "• Press <1/>",
  CONNECT_WIFI_LI_2_TEXT: "• Swipe left and tap <1/>",
  CONNECT_WIFI_LI_3_TEXT: "• Select your WiFi network then enter your WiFi password.",
  CONNECT_WIFI_LI_4_TEXT: "• Once registered, a QR code is displayed.",
  WIFI_CONNECT_QRCODE_VISIBLE: "The QR Code is displayed on the screen",
  HOW_TO_NAME_YOUR_DEVICE: "What would you like to name your device?",
  DEVICE_NAME_DESCRIPTION:
    "The name of the device makes it easier to identify. This is simpler when several devices are connected.",
  OPTIONS_DESCRIPTION: "Does your videophone allow you to open a",
  OPTION_GATE: "Portal",
  OPTION_DOOR: "Gate",
  OPTIONS_UPDATED: "Updated option(s)",
  EVENTS: "Events",
  TAB_ALL: "All",
  TAB_VIDEOS: "Videos",
  TAB_IMAGES: "Pictures",
  LAST_RING: "Someone rang\nat {{time}}",
  CALL_ACCEPT: "accept",
  CALL_DECLINE: "refuse",
} satisfies TextTable;
