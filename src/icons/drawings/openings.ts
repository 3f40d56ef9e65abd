import { area, block, disc, frame, hole, line } from "../kit/ink";
import { path } from "../kit/path";
import { mirror, move, rectangle, type Shape, scale } from "../kit/shape";
import { bars, padlock, padlockOpen } from "./signs";

// What opens and closes in a home. A device's drawing and those of its states share their frame, so that
// the states can be laid over it.

const rows = (ys: number[], left: number, right: number, weight?: number) =>
  ys.flatMap((y) => line(`M${left} ${y}H${right}`, 0, weight));

// Slatted blinds hang from a rail, their lower side open.
export const blindFrame = () => line("M7.5 41.5V7.5H40.5V41.5");
const SLATS = [13, 17, 21, 25, 29, 33, 37, 41];
export const blind = (slats: number) => [...blindFrame(), ...rows(SLATS.slice(0, slats), 12.5, 35.5, 2)];
export const blindFull = () => [
  ...blindFrame(),
  ...rows([13, 17.5], 13, 35, 2.4),
  ...frame(14, 24, 20, 17.5, 1),
  ...line("M24 24V41"),
];

// Roller shutters come down from a box, over a window with a sill.
const shutterBox = () => [...block(5, 5, 38, 8.5, 2.5), ...line("M8.5 12V41.5M39.5 12V41.5M5.5 42H42.5")];
const curtain = (to: number) => {
  const slats: Shape = [];
  for (let y = 15; y < to; y += 5) slats.push(...block(11.5, y, 25, 3.6, 0.8));
  return slats;
};
export const shutter = () => shutterBox();
export const shutterDown = () => [...shutterBox(), ...curtain(38)];
export const shutterMiddle = () => [...shutterBox(), ...curtain(26)];
export const shutterUp = () => [
  ...shutterBox(),
  ...line("M24 20V36.5", 0, 2),
  ...line("M11.5 28H36.5", 0, 2),
];

// An awning over a window.
export const awningFrame = () => frame(11.5, 25.5, 25, 16, 1.5);
const scallops = (top: number, left: number, width: number) =>
  [0, 1, 2, 3].flatMap((index) => {
    const x = left + (width / 4) * index;
    const r = width / 8;
    return line(`M${x} ${top}V${top + 3}A${r} ${r} 0 0 0 ${x + 2 * r} ${top + 3}V${top}`);
  });
const canopy = () => [
  ...line("M11 6.5H37L43 18.5H5Z", 1),
  ...line("M19.5 7L17 18M28.5 7L31 18"),
  ...line(
    "M5 18.5A4.75 4.25 0 0 0 14.5 18.5A4.75 4.25 0 0 0 24 18.5A4.75 4.25 0 0 0 33.5 18.5A4.75 4.25 0 0 0 43 18.5",
  ),
];
export const awningOpen = () => canopy();
export const awningFull = () => [...canopy(), ...line("M10 26V41.5H38V26")];
export const awningClosed = () => [...line("M6.5 8H41.5"), ...scallops(8, 8, 32)];

// Gates between two posts.
const post = (x: number) => [...block(x - 2, 11.5, 4, 30.5, 1), ...disc(x, 8, 2.5)];
const posts = () => [...post(5), ...post(43)];
const leaf = () => [...line("M11 14.5C14 18 18 20 22 20V38H11Z", 0, 2.4), ...line("M16.5 19V38", 0, 2.4)];
export const gate = () => [...posts(), ...line("M11 41H37", 0, 2)];
export const gateClosed = () => [...posts(), ...leaf(), ...mirror(leaf())];
const leafOpen = () => line("M8.8 14.5L17 18.5V38L8.8 34.5Z", 0.5, 2.4);
export const gateOpen = () => [...posts(), ...leafOpen(), ...mirror(leafOpen())];

const track = () => line("M4.5 42.5H43.5", 0, 2);
const panel = (left: number, right: number) => [
  ...frame(left, 16.5, right - left, 19, 0.5, 2.6),
  ...bars(
    [1, 2, 3].map((index) => left + ((right - left) / 4) * index),
    17,
    35,
    2.6,
  ),
  ...disc(left + 2.5, 39, 2),
  ...disc(right - 2.5, 39, 2),
];
const slidingPosts = () => [...block(38.5, 8, 5, 33, 1)];
export const slidingGate = () => [...slidingPosts(), ...track(), ...block(4.5, 8, 5, 33, 1)];
export const slidingGateClosed = () => [...slidingPosts(), ...track(), ...panel(6, 34.5)];
export const slidingGateOpen = () => [
  ...slidingPosts(),
  ...track(),
  ...panel(6, 18),
  ...line("M33 26H24M28 21.5L23.5 26L28 30.5", 0, 2.6),
];

// A garage under its roof.
const garageHouse = () => line("M5.5 42V18.5L24 7L42.5 18.5V42", 1.5);
export const garage = () => [...garageHouse(), ...line("M12.5 42V24H35.5V42")];
export const garageClosed = () => [...garageHouse(), ...rows([24, 30, 36, 42], 13, 35)];
const smallCar = () => [
  ...area(
    "M16.5 33.5L18.5 28.2A2 2 0 0 1 20.4 27H27.6A2 2 0 0 1 29.5 28.2L31.5 33.5V40.5A1.5 1.5 0 0 1 30 42H28.5V40H19.5V42H18A1.5 1.5 0 0 1 16.5 40.5Z",
    0.6,
  ),
  ...hole(path("M19.8 32.3L21 29.2H27L28.2 32.3Z")),
];
export const garageOpen = () => [...garageHouse(), ...rows([21.5], 13, 35), ...smallCar()];
export const slidingGarageClosed = () => [...garageHouse(), ...bars([13, 18.5, 24, 29.5, 35], 24, 41.5)];
export const slidingGarageOpen = () => [
  ...garageHouse(),
  ...bars([13], 24, 41.5),
  ...move(smallCar(), 3.5, 0),
];

// Windows.
const windowFrame = () => [...frame(8.5, 5.5, 31, 33, 2), ...line("M5 42.5H43")];
export const windowBare = windowFrame;
export const windowClosed = () => [...windowFrame(), ...line("M24 6V38M28.5 20.5V25")];
const sashOpen = () => line("M10 8L18 13.5V31.5L10 36", 0.5, 2.6);
export const windowOpen = () => [...windowFrame(), ...sashOpen(), ...mirror(sashOpen())];
export const windowTilt = () => [...windowFrame(), ...line("M13 34L17 14H31L35 34Z", 0.5, 2.6)];

// A skylight in a roof.
const roof = () => line("M13.5 4.5H34.5L43.5 30H4.5ZM9.5 30V42.5H38.5V30M21 42.5V36.5H27V42.5", 1);
const skylight = (ink = line) => ink("M18 15H30L32.3 24.5H15.7Z", 0, 2);
/** The sash, hinged at its upper edge. `lift`: how far it is raised. */
const sash = (lift: number) => line(`M18 15L16.5 ${15 - lift}H31.5L30 15`, 0.5, 2);
const skylightSlats = (ys: number[]) =>
  ys.flatMap((y) => line(`M${18 - (y - 15) * 0.24} ${y}H${30 + (y - 15) * 0.24}`, 0, 1.6));
export const roofWindow = () => [...roof(), ...skylight()];
export const roofWindowClosed = () => [...roofWindow(), ...line("M24 15V24.5", 0, 2)];
export const roofWindowMiddle = () => [...roofWindow(), ...skylight(area), ...sash(3)];
export const roofWindowOpen = () => [...roofWindow(), ...skylight(area), ...sash(5.8)];
export const roofShutterOpen = () => roofWindow();
export const roofShutterMiddle = () => [...roofWindow(), ...skylightSlats([17.6])];
export const roofShutterClosed = () => [...roofWindow(), ...skylightSlats([17.4, 19.8, 22.2])];

// Hinged shutters beside a window.
export const swingShutter = () => frame(13, 7.5, 22, 33, 1);
export const swingShutterClosed = () => [
  ...swingShutter(),
  ...line("M24 8V40", 0, 2),
  ...[14, 19, 24, 29, 34].flatMap((y) => line(`M17.3 ${y}H20M28 ${y}H30.7`, 0, 2)),
];
export const swingShutterOpen = () => [
  ...swingShutter(),
  ...line("M24 8V40M14 24H34", 0, 2),
  ...line("M9 8.5L4 6V42L9 39.5M39 8.5L44 6V42L39 39.5"),
];

// A door inside the home.
export const doorFrame = () =>
  line("M10.5 41.5V9.5A3 3 0 0 1 13.5 6.5H34.5A3 3 0 0 1 37.5 9.5V41.5M5.5 41.5H42.5");
export const doorClosed = () => [...doorFrame(), ...disc(31, 25, 2.4)];
export const doorOpen = () => [
  ...doorFrame(),
  ...area("M11 6.5L25.5 11.5V46L11 41.5Z", 1.5),
  ...hole(rectangle(20, 25.5, 3, 5, 1.5)),
];

// A narrow door, with room for its lock beside it.
export const lockedDoor = () => [
  ...line("M7.5 41.5V9.5A3 3 0 0 1 10.5 6.5H24A3 3 0 0 1 27 9.5V41.5M4.5 41.5H30"),
  ...disc(21.5, 25, 2.1),
];
const beside = (shape: Shape) => move(scale(shape, 0.55), 15, 5.5);
export const lockClosed = () => beside(padlock());
export const lockOpen = () => beside(padlockOpen());

// A pergola with slats for a roof.
const pergolaPosts = () => line("M9.5 17V41.5M38.5 17V41.5M4.5 17H43.5");
export const pergola = () => pergolaPosts();
export const pergolaClosed = () => [...pergolaPosts(), ...rows([10.5], 6, 42, 4.5)];
export const pergolaOpen = () => [
  ...pergolaPosts(),
  ...[9, 16.5, 24, 31.5, 39].flatMap((x) => line(`M${x - 2.3} 12.5L${x + 2.3} 6.5`)),
];

// A roller blind inside a window.
const shadeRail = () => line("M5.5 7.5H42.5M10 8V41.5H38V8");
const cloth = (to: number) =>
  to
    ? [...block(12.8, 8, 22.4, to - 8), ...line(`M24 ${to}V${to + 3.5}`, 0, 2), ...disc(24, to + 4, 1.8)]
    : [];
export const shade = () => shadeRail();
export const shadeClosed = () => [...shadeRail(), ...block(12.8, 8, 22.4, 30.5, 0.5)];
export const shadeHalf = () => [...shadeRail(), ...cloth(24)];
export const shadeOpen = () => [...shadeRail(), ...cloth(12)];
