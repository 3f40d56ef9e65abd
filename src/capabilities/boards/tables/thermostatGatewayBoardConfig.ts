import type { BoardConfig } from "./types";

export const thermostatGatewayBoardConfig = {
  description: "Partner thermostat gateway",
  settings: {
    BOARD_MODEL: { UUID: "b000", description: "board model text", default: "error" },
    BOARD_ID: { UUID: "b001", description: "board identifier" },
    BOARD_STATUS: { UUID: "b002", mqtt_name: "board_status", description: "board state text" },
    BOARD_FIRMWARE: { UUID: "b003", mqtt_name: "board_firmware", description: "firmware version" },
    BOARD_BATTERY_LEVEL: { UUID: "b005", mqtt_name: "board_battery_level", description: "battery level" },
    UPDATE_BOARD_FIRMWARE: { UUID: "b007", mqtt_name: "ufw", description: "firmware update" },
    BOARD_MAC: { UUID: "b008", description: "the board's MAC address", response: true },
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
    WIFI_STATUS: { UUID: "b030", description: "state of the board's Wi-Fi connection" },
    WIFI_ssid: { UUID: "b031", description: "name of the Wi-Fi network to join" },
    WIFI_password: { UUID: "b032", description: "password of that network", response: true },
    WIFI_CONNECT: {
      UUID: "b033",
      description: 'joins the network named in `WIFI_ssid` when "1" is written',
      response: true,
    },
    WIFI_SIGNAL: { UUID: "b034", mqtt_name: "wifi_signal", description: "Wi-Fi signal strength" },
    WIFI_SCAN: { UUID: "b035", mqtt_name: "wifi_scan", description: "starts a scan of Wi-Fi networks" },
    WIFI_NETWORKS: {
      UUID: "b036",
      mqtt_name: "wifi_networks",
      description: "networks found by the last scan",
    },
    BLUETOOTH_STATUS: { UUID: "b050", mqtt_name: "bluetooth_status", description: "Bluetooth state" },
    BLUETOOTH_MAC: { UUID: "b051", description: "the board's Bluetooth MAC address" },
    BLUETOOTH_ENABLE: {
      UUID: "b052",
      mqtt_name: "bluetooth_enable",
      description: "enables or disables the board's Bluetooth",
    },
    WS_STATUS: { UUID: "b140", mqtt_name: "ws_status", description: "state of the board's ws link" },
    WS_SERVER: { UUID: "b141", mqtt_name: "ws_server", description: "server of the board's ws link" },
    WS_PORT: { UUID: "b142", mqtt_name: "ws_port", description: "port of the board's ws link" },
    PERMIT_JOIN: {
      UUID: "b171",
      mqtt_name: "permit_join",
      description: "Zigbee permit-join time, in minutes",
    },
  },
} satisfies BoardConfig;
