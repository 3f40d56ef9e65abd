/*
 * Gathers the one-colour pictograms in one map from name to drawing function and derives the rest
 * from it. The keys of the map give the name type and the list of names, and the exported table
 * wraps each drawing in an SVG document. The components are built from that same list, so a
 * pictogram is added or removed by editing the map alone. Many drawings are shared with the other
 * icon sets, and a change to one of them shows there too.
 */
import * as climate from "../drawings/climate";
import * as devices from "../drawings/devices";
import * as openings from "../drawings/openings";
import * as signs from "../drawings/signs";
import { moon, sun } from "../drawings/sky";
import { icon } from "../kit/document";
import { type IconTable, iconTable } from "../kit/iconTable";
import { disc, line, ray, ring } from "../kit/ink";
import type { Shape } from "../kit/shape";

/** The sun for the lower comfort modes: a line replaces its lower rays. */
const sunLow = () => [
  ...ring(24, 20, 7.5),
  ...[180, 225, 270, 315, 360].flatMap((angle) => ray([24, 20], 13.5, 15.5, angle)),
  ...line("M15 38.5H33"),
];

/**
 * The satisfies check at the end tests the values but keeps the literal keys. A plain type
 * annotation would widen the keys to string, and PictogramName would then accept a misspelt name.
 */
const shapes = {
  // people and places
  user: signs.person,
  userSquare: signs.userInSquare,
  pedestrian: signs.pedestrian,
  car: signs.carFront,
  house: signs.house,
  gate: openings.gateClosed,
  door: openings.doorClosed,
  lock: signs.padlock,
  unlock: signs.padlockOpen,

  // ways to go
  leftArrow: signs.arrowLeft,
  rightArrow: signs.arrowRight,
  chevronLeft: signs.chevronLeft,
  chevronRight: signs.chevronRight,
  refresh: signs.refresh,
  logout: signs.leaveDoor,
  menu: signs.menuLines,
  minimise: signs.leaveFullscreen,
  maximise: signs.enterFullscreen,

  // calls and pictures
  call: signs.handsetLarge,
  hangUp: signs.handsetDown,
  incomingCall: signs.incomingCall,
  removedCall: signs.removedCall,
  showVideo: signs.videoOn,
  hideVideo: signs.videoOff,
  volumeHigh: signs.loudspeaker,
  // signs.eye also takes a line width, which the call icons pass. Called without one, it keeps its
  // default.
  eye: () => signs.eye(),
  eyeOff: signs.eyeStruck,
  camera: signs.photoCamera,

  // actions and answers
  settings: signs.gear,
  trash: signs.trashBin,
  copy: signs.copySheets,
  clipboardExport: signs.clipboardOut,
  check: signs.check,
  close: signs.cross,
  closeCircle: signs.crossInCircle,
  infoCircle: signs.infoInCircle,
  stopCircle: signs.stopInCircle,
  danger: signs.dangerSolid,
  dangerLine: signs.dangerLine,
  dot: () => disc(24, 24, 7),
  // The bars stand at 17 and 31, seven units either side of the middle at 24, and run from 10 to
  // 38, which is centred on 24 as well.
  pause: () => signs.bars([17, 31], 10, 38, 5),

  // connections and notices
  wifi: signs.wifi,
  wifiOff: signs.wifiLost,
  homeWifi: signs.houseWifi,
  bluetooth: devices.bluetoothRune,
  notification: signs.bellLarge,
  assistance: signs.headset,
  security: signs.shieldCheck,

  // weather and heating
  heater: devices.radiatorOn,
  barometer: climate.barometer,
  wind: climate.wind,
  sun,
  sunLow,
  moon,
  flash: climate.flashInCircle,
  frostFree: climate.frostFree,
  thermometer: climate.thermometer,

  // shutters
  shutterOpen: openings.shutterUp,
  shutterClosed: openings.shutterDown,
} satisfies Record<string, () => Shape>;

export type PictogramName = keyof typeof shapes;
/**
 * Object.keys is typed as string[], so the cast restores the names. It holds because the map is a
 * literal that nothing extends.
 */
export const pictogramNames = Object.keys(shapes) as PictogramName[];

/**
 * The entries are functions, so no shape is drawn while this object is put together.
 */
export const pictogramDocuments: IconTable = iconTable(
  Object.fromEntries(pictogramNames.map((name) => [name, () => icon(shapes[name]())])),
);
