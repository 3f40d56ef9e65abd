import { findEntry } from "./findEntry";

/** Maps a status value to its picture: a file name of the app's own pictures, or a file reference of the cloud. */
type IconSet = Record<string, string>;

interface ServerApplication {
  name: string;
  /** Image id by version. */
  versions: Record<string, number>;
  format: "svg" | "png";
  /** Values by status name. */
  statuses: Record<string, readonly string[]>;
}

const sameFor = (values: readonly string[], picture: string): IconSet =>
  Object.fromEntries(values.map((value) => [value, picture]));

const pictureEach = (values: readonly string[], prefix: string): IconSet =>
  Object.fromEntries(values.map((value) => [value, `${prefix}${value}.svg`]));

const offOn = (off: string, on: string): IconSet => ({ off, on });

const heater = offOn("heater_off.svg", "heater_on.svg");
const light = offOn("light_off.svg", "light_on.svg");
const remoteButton: IconSet = {
  ...sameFor(["0", "off"], "min_light_off.svg"),
  ...sameFor(["1", "on"], "min_light_on.svg"),
};
const shutter: IconSet = {
  ...sameFor(["middle", "stop"], "shutterObject_middle.svg"),
  ...sameFor(["closed", "down"], "shutterObject_down.svg"),
  ...sameFor(["up", "open"], "shutterObject_up.svg"),
};

const SKIES = [
  "rain",
  "clear_night",
  "clear",
  "sleet_night",
  "thunderstorm_night",
  "rain_night",
  "clouds",
  "scattered_clouds_night",
  "light_rain",
  "mist",
  "scattered_clouds",
  "light_rain_night",
  "snow_night",
  "snow",
  "mist_night",
  "thunderstorm",
  "clouds_night",
  "sleet",
];

const WINDS = [
  ...["N", "NNE", "NE", "ENE", "E", "ESE", "SE", "SSE"],
  ...["S", "SSW", "SW", "WSW", "W", "WNW", "NW", "NNW"],
];

/** West is "ouest" for the stations that report in French. */
const FRENCH_WINDS: IconSet = Object.fromEntries(
  WINDS.filter((wind) => wind.includes("W")).map((wind) => [
    wind.replaceAll("W", "O"),
    `wind_direction_${wind}.svg`,
  ]),
);

const deviceKindSets: Record<string, IconSet> = {
  awning: { ...sameFor(["middle", "stop", "up"], "awning_open.svg"), down: "awning_closed.svg" },
  heater_on_off: heater,
  heater_status_on_off: heater,
  remotebuttondimmable: {
    ...sameFor(["0", "off"], "min_light_off.svg"),
    ...sameFor(["1", "2", "level", "on"], "min_light_on.svg"),
  },
  gate_on_off: offOn("gate_closed.svg", "gate_open.svg"),
  shutter,
  shutter_command: shutter,
  motiondetector_on_off: offOn("pir_detector_off.svg", "pir_detector_on.svg"),
  roof_window_status: {
    middle: "roof_window_middle.svg",
    up: "roof_window_open.svg",
    down: "roof_window_closed.svg",
  },
  weather: pictureEach(SKIES, "sky_"),
  remotebutton: remoteButton,
  remotebutton_status: remoteButton,
  status_on_off: remoteButton,
  sliding_gate_on_off: offOn("sliding_gate_closed.svg", "sliding_gate_open.svg"),
  shade: { middle: "shade_50.svg", up: "shade_open.svg", down: "shade_closed.svg" },
  garage_on_off: offOn("garage_closed.svg", "garage_open.svg"),
  association: pictureEach(["running", "stopped", "pause"], "association_"),
  sliding_garage_on_off: offOn("sliding_garage_closed.svg", "sliding_garage_open.svg"),
  indoor_on_off: offOn("indoor_closed.svg", "indoor_open.svg"),
  wind_direction: { ...pictureEach(WINDS, "wind_direction_"), ...FRENCH_WINDS },
  remotebuttontiltable: pictureEach(["closed", "tilt", "open"], "window_"),
  permit_join: {
    "0": "padlock_closed.png",
    ...sameFor(["60", "120", "180", "240", "300", "360", "420", "480", "540", "600"], "padlock_open.png"),
  },
  shutter_on_off: offOn("shutterObject_down.svg", "shutterObject_up.svg"),
  window_on_off: offOn("window_closed.svg", "window_open.svg"),
  light,
  light_on_off: light,
  switch_light: light,
  camera: { "0": "off.svg", "1": "on.svg" },
  garage: { ...sameFor(["middle", "stop", "up"], "garage_open.svg"), down: "garage_closed.svg" },
  ventilator_on_off: offOn("off.svg", "ventilator_on.svg"),
  battery: sameFor(["0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "10"], "battery.svg"),
  swing_shutter_command: {
    ...sameFor(["closed", "down"], "swing_shutter_closed.svg"),
    ...sameFor(["up", "open"], "swing_shutter_open.svg"),
  },
  gate: { ...sameFor(["middle", "stop", "open"], "gate_open.svg"), closed: "gate_closed.svg" },
  bso: {
    ...sameFor(["middle", "stop"], "BSO_middle.svg"),
    ...sameFor(["closed", "down"], "BSO_down.svg"),
    ...sameFor(["up", "open"], "BSO_up.svg"),
  },
  garage_command: { ...sameFor(["stop", "open"], "garage_open.svg"), closed: "garage_closed.svg" },
  mobileOS: { android: "android.svg", ios: "apple.svg" },
  roof_shutter_status: {
    middle: "roof_shutter_middle.svg",
    up: "roof_shutter_open.svg",
    down: "roof_shutter_closed.svg",
  },
  awning_on_off: {
    ...sameFor(["closed", "off"], "awning_closed.svg"),
    ...sameFor(["open", "on"], "awning_open.svg"),
  },
  awning_in_out: { in: "awning_closed.svg", out: "awning_open.svg" },
  swing_shutter_on_off: offOn("swing_shutter_closed.svg", "swing_shutter_open.svg"),
  pergola_on_off: {
    ...sameFor(["closed", "off"], "pergola_closed.svg"),
    ...sameFor(["open", "on"], "pergola_open.svg"),
  },
  door_lock_on_off: offOn("door_lock_closed.svg", "door_lock_open.svg"),
};

const PROGRAMMATOR_CHANNELS = {
  statusz1: ["OFF", "ON"],
  statusz2: ["OFF", "ON"],
  statusz3: ["OFF", "ON"],
  statusz4: ["OFF", "ON"],
};
const ALARM = {
  status: ["Arrêt", "INTRUSION DETECTEE", "Activée - mode périphérique", "Activée - mode global"],
};
const MOVEMENT_TIMER = { command: ["off", "on"], mode: ["désactivé", "activé"] };
const ACTIVATION = { __status: ["deactivated", "activated"] };
const ROLLER_SHUTTERS = { __vr_mode: ["sunset", "closed", "climatic", "manual", "open", "deactivated"] };

const serverApplications: readonly ServerApplication[] = [
  {
    name: "programmator",
    versions: { "2.1.10": 50 },
    format: "png",
    statuses: { ...PROGRAMMATOR_CHANNELS, __mode: ["eco", "abs", "horsgel", "confort"] },
  },
  {
    name: "programmator",
    versions: { "2.2.0": 32639, "2.2.1": 42586, "2.2.3": 249807 },
    format: "svg",
    statuses: { ...PROGRAMMATOR_CHANNELS, __mode: ["eco", "abs", "horsgel", "confort", "off"] },
  },
  { name: "Alarme", versions: { "2.1.1": 125 }, format: "png", statuses: ALARM },
  {
    name: "Alarme",
    versions: { "2.2.0": 32626, "2.2.1": 37301, "3.0.0": 146725, "3.0.1": 249784 },
    format: "svg",
    statuses: ALARM,
  },
  { name: "minuterie_mouvement", versions: { "3.0.0": 119 }, format: "png", statuses: MOVEMENT_TIMER },
  {
    name: "minuterie_mouvement",
    versions: { "4.0.0": 32620, "4.0.1": 38071, "4.0.3": 249772 },
    format: "svg",
    statuses: MOVEMENT_TIMER,
  },
  { name: "thermostat", versions: { "3.3.2": 92 }, format: "png", statuses: { status: ["OFF", "ON"] } },
  { name: "Smoke", versions: { "2.2.0": 87 }, format: "png", statuses: ACTIVATION },
  { name: "Smoke", versions: { "2.3.0": 32615, "2.3.1": 249862 }, format: "svg", statuses: ACTIVATION },
  { name: "volets_roulants", versions: { "4.3.1": 34 }, format: "png", statuses: ROLLER_SHUTTERS },
  {
    name: "volets_roulants",
    versions: { "4.4.0": 32598, "4.4.1": 42569, "4.4.2": 249845 },
    format: "svg",
    statuses: ROLLER_SHUTTERS,
  },
  {
    name: "door_control",
    versions: { "3.2.0": 32677, "3.2.1": 249867, "3.3.0": 261762 },
    format: "svg",
    statuses: ACTIVATION,
  },
  {
    name: "planificateur_allumage",
    versions: { "1.0.1": 42688, "1.0.2": 157548, "1.0.3": 249764 },
    format: "svg",
    statuses: { __ps_mode: ["deactivated", "activated"], __light_status: ["off", "on"] },
  },
  {
    name: "simulation_presence",
    versions: { "3.0.0": 42624, "3.0.1": 249778 },
    format: "svg",
    statuses: {
      __light_status: ["off", "on"],
      __chut_status: ["closed", "open"],
      __rad_status: ["off", "on"],
      __ps_mode: ["deactivated", "activated"],
    },
  },
  {
    name: "thermostat_control",
    versions: { "1.0.0": 146699, "1.0.1": 249738 },
    format: "svg",
    statuses: { __mode: ["eco", "abs", "horsgel", "confort", "off"] },
  },
  {
    name: "Radio",
    versions: { "2.1.0": 32689, "2.1.1": 249770 },
    format: "svg",
    statuses: { status: ["arrêt", "marche"] },
  },
  {
    name: "Temperature_monitor",
    versions: { "2.0.4": 29 },
    format: "png",
    statuses: { status: ["T° trop haute", "T° trop basse"] },
  },
  {
    name: "Temperature_monitor",
    versions: { "3.0.0": 32691, "3.0.1": 249801 },
    format: "svg",
    statuses: { ...ACTIVATION, __state: ["normal", "basse", "haute"] },
  },
];

function* setsOfApplication({ name, versions, format, statuses }: ServerApplication) {
  for (const [version, imageId] of Object.entries(versions)) {
    for (const [status, values] of Object.entries(statuses)) {
      const set: IconSet = Object.fromEntries(
        values.map((value) => [value, `getfile?appImg=${imageId}/${status}/${value}.${format}`]),
      );
      yield [`${name}-${version}_${status}`, set] as const;
    }
  }
}

/** Icon sets by record type and status; they win over the set that a record names. */
const recordTypeSets: Record<string, IconSet> = {
  SwitchEzsp_status: { on: "KavelaPlug_on.svg" },
  EzspWirePilot_status: { on: "KavelaWirePilot_on.svg" },
  EzspHeater_status: { on: "KavelaHeater_on.svg" },
  EzspBoiler_status: { on: "KavelaBoiler_on.svg" },
  KavelaHeater_status: { on: "KavelaHeater_on.svg" },
  KavelaPlugIn_status: { on: "KavelaPlug_on.svg" },
  KavelaPlugOut_status: { on: "KavelaPlug_on.svg" },
  KavelaLight_status: { on: "light_on.svg" },
};

export const iconSets: Readonly<Record<string, IconSet>> = {
  ...deviceKindSets,
  ...Object.fromEntries(serverApplications.flatMap((application) => [...setsOfApplication(application)])),
  ...recordTypeSets,
};

export const pictureOf = (setName: string, value: unknown): string | undefined =>
  findEntry(findEntry(iconSets, setName) ?? {}, String(value));

/** Takes the set of the record's type if there is one, and otherwise the set that the record names. */
export function findStatusImage(
  typeName: string | undefined,
  { status, iconSet }: { status: string; iconSet: string },
  value: unknown,
): string | undefined {
  const ofType = `${typeName}_${status}`;
  return pictureOf(Object.hasOwn(iconSets, ofType) ? ofType : iconSet, value);
}
