import type { BoardConfig } from "./types";

export const genericBoardConfig = {
  description: "Gate-motor control board",
  settings: {
    BOARD_MODEL: {
      UUID: "b000",
      description: "board model text; read at each first connection",
      default: "error",
    },
    BOARD_ID: { UUID: "b001", description: "board identifier; the `id` of the device record's `realName`" },
    BOARD_STATUS: {
      UUID: "b002",
      mqtt_name: "board_status",
      description: "board state text, of auto-learn and remote learning too",
    },
    BOARD_FIRMWARE: { UUID: "b003", mqtt_name: "board_firmware", description: "firmware version" },
    BOARD_BATTERY_LEVEL: { UUID: "b005", mqtt_name: "board_battery_level", description: "battery level" },
    UPDATE_BOARD_FIRMWARE: { UUID: "b007", mqtt_name: "ufw", description: "firmware update" },
    BOARD_MAC: {
      UUID: "b008",
      description:
        "the board's MAC address (its Wi-Fi MAC); the `mac_address` parameter of the device record",
      response: true,
    },
    BOARD_ERROR: {
      UUID: "b009",
      mqtt_name: "board_error",
      description: "error code of the board",
      default: 0,
    },
    GATE_STATUS: { UUID: "b010", mqtt_name: "status", description: "gate state" },
    GATE_TYPE: {
      UUID: "b011",
      mqtt_name: "gate_type",
      description: "gate type: 0 two swing leaves, 1 one swing leaf, 2 sliding",
    },
    GATE_MODE: {
      UUID: "b012",
      mqtt_name: "gate_mode",
      description: "closing mode: 0 semi-automatic, 1 automatic, 2 collective",
      values: [0, 1, 2],
    },
    AUTO_LEARNING: {
      UUID: "b013",
      description: 'starts the auto-learn of the gate\'s stops when "1" is written',
      response: true,
    },
    GATE_AUTO_CLOSE_DELAY: {
      UUID: "b014",
      mqtt_name: "gate_autoclose_delay",
      description: "auto-close delay in milliseconds (15 s to 90 s in steps of 15 s)",
      values: [15000, 30000, 45000, 60000, 75000, 90000],
    },
    GATE_CYCLES: { UUID: "b015", mqtt_name: "gate_cycles", description: "count of gate cycles" },
    STOP: { UUID: "b016", description: 'stops the gate when "1" is written', response: true },
    GATE_LOCK_TIME: {
      UUID: "b01d",
      mqtt_name: "gate_lock_time",
      description: "lock time",
      values: [3, 5, 7, 10],
    },
    HALFOPEN_PERCENT: {
      UUID: "b01e",
      mqtt_name: "halfopen_percent",
      description: "half-open position, in percent",
    },
    STOPS_TOLERANCE: {
      UUID: "b01f",
      mqtt_name: "motor_stops_tolerance",
      description: "tolerance at the stops",
      values: [3, 5, 7, 9],
    },
    MOTOR_STRENGTH: {
      UUID: "b020",
      mqtt_name: "motor_strength",
      description: "motor strength",
      values: [750, 1000, 1500, 2000],
    },
    MOTOR_SPEED_MAX: {
      UUID: "b021",
      mqtt_name: "motor_speed_max",
      description: "maximum motor speed",
      values: [60, 70, 80, 90],
    },
    MOTOR_SPEED_MIN: {
      UUID: "b022",
      mqtt_name: "motor_speed_min",
      description: "minimum motor speed",
      values: [20, 40],
    },
    DECELERATION: {
      UUID: "b023",
      mqtt_name: "motor_slowdown_distance",
      description: "slow-down distance",
      values: [30, 40, 50, 60],
    },
    ACCELERATION: {
      UUID: "b024",
      mqtt_name: "motor_speedup_distance",
      description: "speed-up distance (offered from 25 down to 10)",
      values: [25, 20, 15, 10],
    },
    MOTOR_DELAY2: {
      UUID: "b025",
      mqtt_name: "motor_delay2",
      description: "delay of the second motor",
      values: [2500, 3000, 3500, 4000, 4500],
    },
    MOTOR_1_FLIP: {
      UUID: "b026",
      mqtt_name: "motor1_flip",
      description: "direction of motor 1 reversed (1) or not (0)",
      values: [0, 1],
    },
    MOTOR_2_FLIP: {
      UUID: "b027",
      mqtt_name: "motor2_flip",
      description: "direction of motor 2 reversed (1) or not (0)",
      values: [0, 1],
    },
    MOTORS_SWAP: { UUID: "b028", mqtt_name: "motors_swap", description: "motors 1 and 2 swapped" },
    MOTOR1_POSITION_MAX: {
      UUID: "0000",
      mqtt_name: "motor1_position_max",
      description: "maximum position of motor 1; through the cloud only",
    },
    MOTOR2_POSITION_MAX: {
      UUID: "0000",
      mqtt_name: "motor2_position_max",
      description: "maximum position of motor 2; through the cloud only",
    },
    MOTOR_1_DRIVE: {
      UUID: "b02a",
      mqtt_name: "NULL",
      description: "drives motor 1",
      values: ["open", "close", "stop"],
    },
    MOTOR_2_DRIVE: {
      UUID: "b02b",
      mqtt_name: "NULL",
      description: "drives motor 2",
      values: ["open", "close", "stop"],
    },
    MOTOR_LOST_POWER: {
      UUID: "b02c",
      mqtt_name: "motor_lost_power",
      description: "lost-power setting of the motors",
      default: 500,
      values: [0, 500, 1000, 2000, 3000, 4000, 5000, 10000],
    },
    MOTOR_BLOCKED_INTENSITY: {
      UUID: "b02d",
      mqtt_name: "motor_blocked_intensity",
      description: "blocked-motor intensity",
      default: 3000,
      values: [500, 1000, 1500, 2000, 2500, 3000, 3500, 4000],
    },
    MOTOR1_RESISTANCE: {
      UUID: "b02e",
      mqtt_name: "motor1_resistance",
      description:
        "internal resistance of motor 1 in milliohms, -100000 to 100000; -1 asks the board to detect it",
      default: -1,
      values: [],
    },
    MOTOR2_RESISTANCE: {
      UUID: "b02f",
      mqtt_name: "motor2_resistance",
      description: "internal resistance of motor 2, as for motor 1",
      default: -1,
      values: [],
    },
    WIFI_STATUS: { UUID: "b030", description: "state of the board's Wi-Fi connection" },
    WIFI_ssid: { UUID: "b031", description: "name of the Wi-Fi network to join" },
    WIFI_password: { UUID: "b032", description: "password of that network", response: true },
    WIFI_CONNECT: {
      UUID: "b033",
      description:
        'joins the network named in `WIFI_ssid` when "1" is written; with an empty name the board leaves its network',
      response: true,
    },
    WIFI_SIGNAL: { UUID: "b034", mqtt_name: "wifi_signal", description: "Wi-Fi signal strength" },
    WIFI_SCAN: {
      UUID: "b035",
      mqtt_name: "wifi_scan",
      description: 'starts a scan of Wi-Fi networks when "1" is written',
    },
    WIFI_NETWORKS: {
      UUID: "b036",
      mqtt_name: "wifi_networks",
      description: "networks found by the last scan",
    },
    MQTT_STATUS: {
      UUID: "b040",
      mqtt_name: "mqtt_status",
      description: "state of the board's link to the cloud",
    },
    BLUETOOTH_STATUS: { UUID: "b050", mqtt_name: "bluetooth_status", description: "Bluetooth state" },
    BLUETOOTH_MAC: { UUID: "b051", description: "the board's Bluetooth MAC address" },
    BLUETOOTH_ENABLE: {
      UUID: "b052",
      mqtt_name: "bluetooth_enable",
      description: "enables or disables the board's Bluetooth",
    },
    REMOTE_LIST: { UUID: "b060", mqtt_name: "remote_list", description: "list of learnt remote controls" },
    REMOTE_ADD: {
      UUID: "b062",
      mqtt_name: "remote_add",
      description: "starts learning a new remote control",
    },
    REMOTE_REMOVE: {
      UUID: "b063",
      mqtt_name: "remote_remove",
      description: "removes the remote control whose identifier is written",
    },
    HISTORY_COMMANDS: { UUID: "b070", mqtt_name: "history_commands", description: "history of commands" },
    HISTORY_ERRORS: { UUID: "b071", mqtt_name: "history_errors", description: "history of errors" },
    REPORT: {
      UUID: "b072",
      mqtt_name: "report",
      description: "report command",
      values: ["states", "report1", "factory"],
    },
    REPORT_DATA: { UUID: "b073", mqtt_name: "report_data", description: "data of the last report" },
    ERROR_LAST: { UUID: "b075", mqtt_name: "error_last", description: "last error" },
    PHOTOCELL_OPEN_CHECK: {
      UUID: "b081",
      mqtt_name: "photocell_open_check",
      description: "photocell check while opening: 0 off, 1 on",
      values: [0, 1],
    },
    WARNING_PREBLINK_TIME: {
      UUID: "b085",
      mqtt_name: "warning_preblink_time",
      description:
        "pre-blink time of the warning light; the settings' switch writes the first value for off and the second for on",
      values: [1000, 3000],
    },
    MOTOR_SLOWDOWN_OPENING_DISTANCEMOTOR: {
      UUID: "b090",
      mqtt_name: "motor_slowdown_opening_distanceMotor",
      description: "slow-down distance when opening, 0 to 200; 0 means the same as the slow-down distance",
      values: [],
    },
    OPEN: {
      UUID: "0000",
      mqtt_name: "open",
      description: "opens the gate; through the cloud only",
      response: true,
    },
    "HALF-OPEN": {
      UUID: "0000",
      mqtt_name: "half-open",
      description: "half-opens the gate; through the cloud only",
      response: true,
    },
    CLOSE: {
      UUID: "0000",
      mqtt_name: "close",
      description: "closes the gate; through the cloud only",
      response: true,
    },
  },
} satisfies BoardConfig;

type GateSettings = typeof genericBoardConfig.settings;

/** Settings that the cloud knows, too, by their `mqtt_name`. The values that a board reports are stored under it. */
export type CloudSetting = {
  [Name in keyof GateSettings]: GateSettings[Name] extends { mqtt_name: string } ? Name : never;
}[keyof GateSettings];
