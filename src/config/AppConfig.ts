import { iconSets } from "./iconSets";
import { settings } from "./settings";

interface ServerChoice {
  label: string;
  /** The "custom" entry has no address: the tester types one. */
  url: string;
}

const CUSTOM_SERVER: ServerChoice = { label: "custom", url: "enter an address" };

const multiServers: readonly ServerChoice[] = [
  { label: "prod", url: settings.serverUrl },
  { label: "preprod", url: settings.testServers.preprod },
  { label: "test", url: settings.testServers.test },
  { label: "ravona", url: settings.testServers.ravona },
  { label: "selvane", url: settings.testServers.selvane },
  CUSTOM_SERVER,
];

const multiServers_noSelvane: readonly ServerChoice[] = [
  { label: "prod", url: settings.testServers.platformProduction },
  { label: "preprod", url: settings.testServers.platformPreprod },
  { label: "demo", url: settings.testServers.platformDemo },
  { label: "test", url: settings.testServers.test },
  { label: "pembly", url: settings.testServers.preprod },
  CUSTOM_SERVER,
];

/** Types of records that product lists never show. */
const HIDDEN_OBJECTS: readonly string[] = [
  "WeatherSupport",
  "Mobile",
  "Notifications",
  "Gateway",
  "EnOcean",
  "ZWave",
  "Scheduler",
  "SchedulerTask",
  "Scenario",
  "Show_application",
  "Camera",
  "audioMixer",
  "multimediaVoice",
  "NetAtmo",
  "NetatmoStation",
  "NetatmoWindGauge",
  "NetatmoRainGauge",
  "NetatmoOutdoorProbe",
  "WeeklyPlanner",
];

export const AppConfig = {
  SERVER_URL: settings.serverUrl,
  WS_SERVER: settings.serverUrl.replace(/^https?/, "wss"),
  IMG_PATH: `${settings.serverUrl}/theme/dark/img/nivet_objects/`,
  VERSION: 0.1,
  APP_VERSION: "2.1.x.x",
  GOOGLE_SENDER_ID: settings.pushSenderId,
  HIDDEN_OBJECTS,
  OBJECT_TYPE_VARNAME: "className",
  appRoutesNames: {
    ACCOUNT: "Account",
    PROGRAMMATION: "Programmation",
    HOME: "Home",
    SETTINGS: "Settings",
    ABOUT: "About",
    ADD_PRODUCT: "AddProduct",
    ADD_GROUP: "GroupHomeScreen",
    ROOMS: "Rooms",
    ROOM: "Room",
    GROUP: "Group",
    FAMILY_PRODUCTS: "FamilyProducts",
    LOGOUT_GATEWEY: "LogoutGateway",
    FAMILY_HEATER_PRODUCTS: "familyHeaterProducts",
    FAMILY_LIGHT_PRODUCTS: "familyLightProducts",
    FAMILY_PLUG_PRODUCTS: "familyPlugProducts",
    FAMILY_GATE_PRODUCTS: "familyGateProducts",
    FAMILY_SHUTTER_PRODUCTS: "familyShutterProducts",
    NOTIFICATIONS: "Notifications",
    GroupNavigation: { HomeGroup: "GroupHome", SELECT: "GroupSelect" },
  },
  COMMON_STRINGS: {
    schedulerTaskName: "{{hidden}}Task-{{taskType}}-{{taskName}}-{{objectId}}",
    schedulerTaskEventName: "event/scheduler/task/{{schedulerTaskName}}/",
  },
  noLevel2Access: ["Weather", "WeatherSupport", "AirConditioner", "SolarPanel"],
  iconSets,
  multiServers,
  multiServers_noSelvane,
  applicationComponentsMap: { kavela_thermostat: "ApplicationThermostat" },
} as const;

/** Fills the placeholders of a name template; one without a value stays as it is. */
export function fillTemplate(template: string, values: Record<string, string | number>): string {
  return template.replace(/\{\{([^{}]+)\}\}/g, (placeholder, key) =>
    Object.hasOwn(values, key) ? String(values[key]) : placeholder,
  );
}
