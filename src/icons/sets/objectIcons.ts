/*
 * Merges the icons of devices into one table, from the range's own set, the Zigbee set and the
 * general drawings below. getObjectIcon tests whether a type name is a key here: if it is, the
 * device shows that icon, and if not, the image from its record. Adding a type name as a key
 * therefore changes the picture of all devices of that type that are not mapped to another.
 * useIcon searches this table last, after the interface and state icons.
 */
import { wind } from "../drawings/climate";
import * as devices from "../drawings/devices";
import * as openings from "../drawings/openings";
import { deviceIcon, layered } from "../kit/document";
import { iconTable } from "../kit/iconTable";
import { ezspIcons, KavelaIcons } from "./kavelaIcons";

/**
 * Shared by three keys, KavelaLight, EzspLight and light, so that a lamp looks the same whichever
 * name its record carries.
 */
const light = () => deviceIcon(devices.bulb());

/** Devices, by the image names of their records and by their type names. A later source wins. */
export const objectIcons = iconTable(
  KavelaIcons,
  { KavelaLight: light },
  ezspIcons,
  { EzspLight: light },
  {
    light,
    // The frame alone, with no blind in it. The BSO_ entries of the state table add the blind's
    // position.
    BSO: () => deviceIcon(openings.blindFrame()),
    BSO_full: () => deviceIcon(openings.blindFull()),
    Smoke_detector: () => deviceIcon(devices.smokeDetector()),
    alarmClock: () => deviceIcon(devices.alarmClock()),
    application: () => deviceIcon(devices.application()),
    circuitBoard: () => deviceIcon(devices.circuitBoard()),
    association: () => deviceIcon(devices.clapperboard()),
    audiomixer: () => deviceIcon(devices.mixer()),
    awning: () => deviceIcon(openings.awningFrame()),
    awning_full: () => deviceIcon(openings.awningFull()),
    bluetooth: () => deviceIcon(devices.bluetoothRune()),
    // Built with layered because the next sector has a grey of its own, and deviceIcon is given no
    // colours.
    calendarclock: () =>
      layered("0 0 48 48", [
        [undefined, devices.clockWithSector()],
        ["#b3b3b3", devices.nextSector()],
      ]),
    cameraObject: () => deviceIcon(devices.surveillanceCamera()),
    radioRemote: () => deviceIcon(devices.radioRemote()),
    sondeObject: () => deviceIcon(devices.probe()),
    // The cloud's records call it a rain gauge, but screens show humidity with it.
    raingauge: () => deviceIcon(devices.humidity()),
    // The state table draws heater_off with this same radiator, so a change to the drawing alters
    // both.
    heater: () => deviceIcon(devices.radiator()),
    ventilator: () => deviceIcon(devices.ventilator()),
    pir_detector: () => deviceIcon(devices.motionDetector()),
    mobile: () => deviceIcon(devices.mobile()),
    wind: () => deviceIcon(wind()),
    door_lock: () => deviceIcon(openings.lockedDoor()),
    garage: () => deviceIcon(openings.garage()),
    gate: () => deviceIcon(openings.gate()),
    indoor: () => deviceIcon(openings.doorFrame()),
    pergola: () => deviceIcon(openings.pergola()),
    // Shares its drawing with roof_window. The two need separate keys because their states have
    // different overlays, such as roof_shutter_closed and roof_window_closed.
    roof_shutter: () => deviceIcon(openings.roofWindow()),
    roof_window: () => deviceIcon(openings.roofWindow()),
    shade: () => deviceIcon(openings.shade()),
    shutterObject: () => deviceIcon(openings.shutter()),
    // Looks like garage when no state is laid over it; the open and closed overlays have drawings
    // of their own.
    sliding_garage: () => deviceIcon(openings.garage()),
    sliding_gate: () => deviceIcon(openings.slidingGate()),
    swing_shutter: () => deviceIcon(openings.swingShutter()),
    window: () => deviceIcon(openings.windowBare()),
  },
);
