import type { BoardConfig } from "./types";

export const orbelleBoardConfig = {
  description: "Home gateway",
  settings: {
    BOARD_MODEL: { UUID: "b000", description: "board model text", default: "error" },
    BOARD_ID: { UUID: "b001", description: "board identifier" },
    BOARD_FIRMWARE: { UUID: "b003", mqtt_name: "board_firmware", description: "firmware version" },
    BOARD_MAC: {
      UUID: "b008",
      description: "the board's Wi-Fi MAC address, sent to the server, which validates the board with it",
    },
    WIFI_MAC: { UUID: "b008", description: "the same Wi-Fi MAC address under its own name" },
    GATE_STATUS: { UUID: "b010", mqtt_name: "status", description: "gate state" },
    GATE_TYPE: { UUID: "b011", mqtt_name: "gate_type", description: "gate type" },
    GATE_MODE: { UUID: "b012", mqtt_name: "gate_mode", description: "gate mode" },
    GATE_AUTOCLOSE_DELAY: {
      UUID: "b014",
      mqtt_name: "gate_autoclose_delay",
      description: "auto-close delay in microseconds; bounds 5000000 and 90000000 (5 s to 90 s)",
      minValue: 5_000_000,
      maxValue: 90_000_000,
    },
    GATE_REFERENCE: { UUID: "b016", description: "gate reference" },
    GATE_TIME_OPENING: {
      UUID: "b01c",
      mqtt_name: "gate_time_opening",
      description: "opening time in microseconds; bounds 20000000 and 60000000 (20 s to 60 s)",
      minValue: 20_000_000,
      maxValue: 60_000_000,
    },
    WIFI_STATUS: { UUID: "b030", description: "state of the board's Wi-Fi connection" },
    WIFI_ssid: { UUID: "b031", description: "name of the Wi-Fi network to join" },
    WIFI_password: { UUID: "b032", description: "password of that network" },
    WIFI_CONNECT: { UUID: "b033", description: 'joins the network named in `WIFI_ssid` when "1" is written' },
    WIFI_SCAN: { UUID: "b035", description: "starts a scan of Wi-Fi networks" },
    WIFI_NETWORKS: { UUID: "b036", description: "networks found by the last scan" },
    BLUETOOTH_MAC: { UUID: "b051", description: "the board's Bluetooth MAC address" },
    BLUETOOTH_ENABLE: {
      UUID: "b052",
      mqtt_name: "bluetooth_enable",
      description: "enables or disables the board's Bluetooth",
    },
    REPORT: { UUID: "b072", description: "report" },
    STATUS: { UUID: "b0ff", description: "special flag" },
    DEBUG: { UUID: "b101", description: "debug" },
  },
} satisfies BoardConfig;
