/*
 * Holds the pictures of device states, which getStatusesIcons finds by the part of a file name
 * before its first dot. A key must therefore contain no dot, or no overlay can reach it. Most keys
 * are a device's image name followed by its state. The sky and wind keys are generated: a sky
 * added to the sky drawings gets its icon here without further work. A name that is missing gives
 * an empty overlay, not an error.
 */
import * as devices from "../drawings/devices";
import * as openings from "../drawings/openings";
import { skies } from "../drawings/sky";
import { deviceIcon } from "../kit/document";
import { iconTable } from "../kit/iconTable";
import type { Shape } from "../kit/shape";
import { KavelaIconsStatuses } from "./kavelaIcons";

/**
 * The order matters: the names go clockwise from north in 16 steps, and the index times 22.5 is
 * the angle that is drawn. SW has index 10 and so gives 225 degrees. A name inserted or moved
 * would turn the names after it to wrong angles.
 */
const winds = [
  "N",
  "NNE",
  "NE",
  "ENE",
  "E",
  "ESE",
  "SE",
  "SSE",
  "S",
  "SSW",
  "SW",
  "WSW",
  "W",
  "WNW",
  "NW",
  "NNW",
];

/** Returns an icon for each name; its key is the prefix and the name. */
const family = (prefix: string, names: string[], draw: (name: string, index: number) => Shape) =>
  Object.fromEntries(names.map((name, index) => [prefix + name, () => deviceIcon(draw(name, index))]));

/**
 * One drawing serves awning_25, awning_50, awning_75 and awning_open, so a partly open awning
 * looks the same as an open one.
 */
const awningOut = () => deviceIcon(openings.awningOpen());
/**
 * Used for both BSO_50 and BSO_middle, which are two names for the same position.
 */
const blindHalf = () => deviceIcon(openings.blind(4));

/** The states of devices. Each is laid over its device's icon. */
export const objectStatusIcons = iconTable(KavelaIconsStatuses, {
  // The argument counts eighths of the way down: 25 percent is 2, 50 is 4, 75 is 6, and fully down
  // is 8.
  BSO_25: () => deviceIcon(openings.blind(2)),
  BSO_50: blindHalf,
  BSO_75: () => deviceIcon(openings.blind(6)),
  BSO_down: () => deviceIcon(openings.blind(8)),
  BSO_middle: blindHalf,
  // Fully up is the bare frame, the same drawing as the BSO device icon, and not a call of blind
  // with zero.
  BSO_up: () => deviceIcon(openings.blindFrame()),
  android: () => deviceIcon(devices.androidRobot()),
  apple: () => deviceIcon(devices.appleBadge()),
  association_pause: () => deviceIcon(devices.clapperPaused()),
  association_running: () => deviceIcon(devices.clapperRunning()),
  association_stopped: () => deviceIcon(devices.clapperStopped()),
  awning_25: awningOut,
  awning_50: awningOut,
  awning_75: awningOut,
  awning_open: awningOut,
  awning_closed: () => deviceIcon(openings.awningClosed()),
  battery: () => deviceIcon(devices.batteryLow()),
  door_lock_closed: () => deviceIcon(openings.lockClosed()),
  door_lock_open: () => deviceIcon(openings.lockOpen()),
  garage_closed: () => deviceIcon(openings.garageClosed()),
  garage_open: () => deviceIcon(openings.garageOpen()),
  // The gate pictogram uses this drawing too, as the door pictogram uses doorClosed and the
  // shutter pictograms use shutterUp and shutterDown. Changing one for a state changes the button
  // as well.
  gate_closed: () => deviceIcon(openings.gateClosed()),
  gate_open: () => deviceIcon(openings.gateOpen()),
  heater_off: () => deviceIcon(devices.radiator()),
  heater_on: () => deviceIcon(devices.radiatorOn()),
  indoor_closed: () => deviceIcon(openings.doorClosed()),
  indoor_open: () => deviceIcon(openings.doorOpen()),
  // The same bulb as the light device icon, so laying it over that icon adds no new outline.
  light_off: () => deviceIcon(devices.bulb()),
  light_on: () => deviceIcon(devices.bulbLit()),
  min_light_off: () => deviceIcon(devices.ledOff()),
  min_light_on: () => deviceIcon(devices.ledOn()),
  off: () => deviceIcon(devices.switchOff()),
  on: () => deviceIcon(devices.switchOn()),
  // Despite the key, this is the joining drawing from the devices module. The lock of a door is
  // under door_lock_closed and door_lock_open.
  padlock_closed: () => deviceIcon(devices.joiningClosed()),
  padlock_open: () => deviceIcon(devices.joiningOpen()),
  pergola_closed: () => deviceIcon(openings.pergolaClosed()),
  pergola_open: () => deviceIcon(openings.pergolaOpen()),
  pir_detector_off: () => deviceIcon(devices.motionQuiet()),
  pir_detector_on: () => deviceIcon(devices.motionSeen()),
  roof_shutter_closed: () => deviceIcon(openings.roofShutterClosed()),
  roof_shutter_middle: () => deviceIcon(openings.roofShutterMiddle()),
  roof_shutter_open: () => deviceIcon(openings.roofShutterOpen()),
  roof_window_closed: () => deviceIcon(openings.roofWindowClosed()),
  roof_window_middle: () => deviceIcon(openings.roofWindowMiddle()),
  roof_window_open: () => deviceIcon(openings.roofWindowOpen()),
  // The one partial position that a shade has here; other percentages have no key and get the
  // empty overlay.
  shade_50: () => deviceIcon(openings.shadeHalf()),
  shade_closed: () => deviceIcon(openings.shadeClosed()),
  shade_open: () => deviceIcon(openings.shadeOpen()),
  shutterObject_down: () => deviceIcon(openings.shutterDown()),
  shutterObject_middle: () => deviceIcon(openings.shutterMiddle()),
  shutterObject_up: () => deviceIcon(openings.shutterUp()),
  sliding_garage_closed: () => deviceIcon(openings.slidingGarageClosed()),
  sliding_garage_open: () => deviceIcon(openings.slidingGarageOpen()),
  sliding_gate_closed: () => deviceIcon(openings.slidingGateClosed()),
  sliding_gate_open: () => deviceIcon(openings.slidingGateOpen()),
  swing_shutter_closed: () => deviceIcon(openings.swingShutterClosed()),
  swing_shutter_open: () => deviceIcon(openings.swingShutterOpen()),
  // There is no matching off key, so a picture named ventilator_off would get the empty overlay
  // and leave the device's icon as it is.
  ventilator_on: () => deviceIcon(devices.ventilatorOn()),
  window_closed: () => deviceIcon(openings.windowClosed()),
  window_open: () => deviceIcon(openings.windowOpen()),
  window_tilt: () => deviceIcon(openings.windowTilt()),
  ...family("sky_", Object.keys(skies), (sky) => skies[sky]?.() ?? []),
  ...family("wind_direction_", winds, (_, index) => devices.windFrom(index * 22.5)),
});
