import { fitted } from "../kit/bounds";
import { struckOut } from "../kit/cut";
import { arcLine, area, block, disc, frame, hole, line, ring, solid, stroke } from "../kit/ink";
import { path } from "../kit/path";
import { around, circle, mirror, rectangle, scale, turn } from "../kit/shape";

// The signs of an interface: arrows, handsets, padlocks, people.

export const clockFace = () => [...ring(24, 24, 17.5), ...line("M24 14V24H32")];
export const check = () => line("M9.5 25L19 33.5L38.5 14.5");
export const cross = () => line("M12 12L36 36M36 12L12 36");

const inCircle = () => [...ring(24.5, 23.5, 20)];
export const minusInCircle = () => [...inCircle(), ...line("M16 23.5H33")];
export const plusInCircle = () => [...inCircle(), ...line("M16 23.5H33M24.5 15V32")];
export const crossInCircle = () => [...ring(24, 24, 19), ...line("M17.5 17.5L30.5 30.5M30.5 17.5L17.5 30.5")];

export const arrowLeft = () => line("M39.5 24H9M21 12L9 24L21 36");
export const arrowRight = () => mirror(arrowLeft());
export const chevronLeft = () => line("M29.5 11L16.5 24L29.5 37");
export const chevronRight = () => mirror(chevronLeft());

/** A handset lying flat, its two ends pointing down. */
const handset = () =>
  path(
    "M9 26C9 20 15.5 17 23.5 17C31.5 17 38 20 38 26V28.5A2.5 2.5 0 0 1 35.5 31H31A2.5 2.5 0 0 1 28.5 28.5V25.6C26.5 24.6 20.5 24.6 18.5 25.6V28.5A2.5 2.5 0 0 1 16 31H11.5A2.5 2.5 0 0 1 9 28.5Z",
  );
export const handsetDown = () => solid(handset());
const tilted = () => turn(handset(), -135);
export const handsetUp = () => solid(fitted(tilted(), 12, 11, 36, 37));
export const handsetLarge = () => solid(fitted(tilted(), 6, 6, 42, 42));
const handsetLow = () => solid(fitted(tilted(), 5, 13, 35, 43));

export const incomingCall = () => [...handsetLow(), ...line("M42 6.5L30.5 18M30 8.5V18.5H40")];
export const removedCall = () => [...handsetLow(), ...line("M31 7L42 18M42 7L31 18")];

const padlockBody = () => [...frame(10.5, 21.5, 27, 20, 4), ...line("M24 29.5V33.5")];
export const padlock = () => [...padlockBody(), ...line("M16 21V14.5A8 8 0 0 1 32 14.5V21")];
export const padlockOpen = () => [...padlockBody(), ...line("M16 21V14.5A8 8 0 0 1 31 10.6")];

export const person = () => [
  ...ring(24, 14.5, 7.5),
  ...line("M9 41C9.5 32.5 15.5 28.5 24 28.5C32.5 28.5 38.5 32.5 39 41"),
];

/** Head and shoulders inside a circle. */
export const personInCircle = (radius: number) => {
  const shoulders = "M12.3 36.3C14 30.8 18.2 28.5 24 28.5C29.8 28.5 34 30.8 35.7 36.3";
  return [...ring(24, 24, radius), ...ring(24, 18, 5.5), ...stroke(scale(path(shoulders), radius / 19.5))];
};

export const pedestrian = () => [
  ...disc(24.5, 8.2, 4.2),
  ...line("M16.5 29V19.5A4 4 0 0 1 20.5 15.5H28.5A4 4 0 0 1 32.5 19.5V29"),
  ...block(20, 16, 9, 16),
  ...line("M21.5 30V43.5M27.5 30V43.5"),
];

export const trashBin = () => [
  ...line("M6.5 11.5H42.5"),
  ...line("M17.5 11V7.5A3 3 0 0 1 20.5 4.5H28.5A3 3 0 0 1 31.5 7.5V11"),
  ...line("M10.5 12L12.5 39.8A4 4 0 0 0 16.5 43.5H32.5A4 4 0 0 0 36.5 39.8L38.5 12"),
  ...line("M18.8 20V34.5M24.5 20V34.5M30.2 20V34.5"),
];

export const bell = () => [
  ...line("M13.5 32.5C16 30 16.5 27 16.5 22.5V21A7.5 7.5 0 0 1 31.5 21V22.5C31.5 27 32 30 34.5 32.5Z", 1),
  ...line("M24 11.5V13.5"),
  ...arcLine(24, 34, 3.5, 30, 150),
];

export const bellLarge = () => [
  ...line("M7.5 34.5C11.5 31 12 27 12 20.5A12 12 0 0 1 36 20.5C36 27 36.5 31 40.5 34.5Z", 1),
  ...line("M24 5.5V8"),
  ...arcLine(24, 36.5, 5.5, 25, 155),
];

const eyelids =
  "M8.5 24C12 18 17.5 15.5 24 15.5C30.5 15.5 36 18 39.5 24C36 30 30.5 32.5 24 32.5C17.5 32.5 12 30 8.5 24Z";
export const eye = (weight?: number) => [...line(eyelids, 0, weight), ...disc(24, 24, 4.5)];
export const eyeStruck = () => struckOut(line(eyelids), [11, 39], [37, 9]);

export const wifi = () => [
  ...disc(24, 36, 3),
  ...arcLine(24, 36, 9.5, -135, -45),
  ...arcLine(24, 36, 17.5, -135, -45),
  ...arcLine(24, 36, 25.5, -135, -45),
];
export const wifiLost = () => [
  ...disc(20, 36, 3),
  ...arcLine(20, 36, 9.5, -135, -50),
  ...arcLine(20, 36, 17.5, -135, -45),
  ...arcLine(20, 36, 25.5, -130, -45),
  ...line("M33 29.5L42 38.5M42 29.5L33 38.5"),
];

const houseOutline = () =>
  line("M5.5 22.5L24 6.5L42.5 22.5M10.5 19V37.5A4 4 0 0 0 14.5 41.5H33.5A4 4 0 0 0 37.5 37.5V19");
export const house = () => [
  ...houseOutline(),
  ...line("M19 41V31.5A2 2 0 0 1 21 29.5H27A2 2 0 0 1 29 31.5V41"),
];
export const houseWifi = () => [
  ...houseOutline(),
  ...disc(24, 35, 2.2),
  ...arcLine(24, 35, 7, -135, -45, 2.6),
  ...arcLine(24, 35, 12.5, -135, -45, 2.6),
];

export const skipNext = () => [...line("M16.5 15.5L26.5 23.5L16.5 31.5Z"), ...line("M30.5 15.5V31.5")];
export const skipPrevious = () => mirror(skipNext(), 23.5);

/** A car seen from the front. */
export const carFront = () => [
  ...line("M7 20.5L11.2 10.2A4.5 4.5 0 0 1 15.4 7.5H32.6A4.5 4.5 0 0 1 36.8 10.2L41 20.5"),
  ...frame(2.5, 20.5, 43, 15.5, 4.5),
  ...line("M9 36V39.5M39 36V39.5", 0, 5),
  ...disc(11, 28.2, 2.6),
  ...disc(37, 28.2, 2.6),
  ...line("M19 30H29"),
];

export const powerSign = () => [...arcLine(24, 25.5, 16, -55, 235), ...line("M24 6.5V22")];

const linkParts = () => [
  path("M22 9.5H11A4.5 4.5 0 0 0 6.5 14V37A4.5 4.5 0 0 0 11 41.5H34A4.5 4.5 0 0 0 38.5 37V26"),
  path("M29 6.5H41.5V19M41 7L21.5 26.5"),
];
export const linkOut = () => linkParts().flatMap((part) => stroke(part));
export const linkOutThin = () => linkParts().flatMap((part) => stroke(scale(part, 22.2 / 35), 1.8));

export const gear = () => [
  ...around(8, block(20.8, 6, 6.4, 6, 1.6)),
  ...ring(24, 24, 13.5, 2.6),
  ...ring(24, 24, 5, 2.6),
];

export const pencilOnCircle = () => [
  ...arcLine(22.5, 25.5, 17, 5, 278),
  ...line("M37.5 5.5L43.5 11.5L24.5 30.5L16.5 32.5L18.5 24.5Z", 1),
];

export const mapPin = () => [
  ...line("M24.5 43.5C20 37.5 8.5 28.5 8.5 20.5A16 16 0 0 1 40.5 20.5C40.5 28.5 29 37.5 24.5 43.5Z"),
  ...ring(24.5, 20.5, 5.5),
];

export const questionMark = () => [
  ...line("M18.3 19A5.8 5.8 0 1 1 26.6 24.2C24.8 25.2 24 26.2 24 28.3"),
  ...disc(24, 34.3, 2.1),
];

export const photoCamera = () => [
  ...line(
    "M9.5 13.5H14L17 8.9A3 3 0 0 1 19.5 7.5H28.5A3 3 0 0 1 31 8.9L34 13.5H38.5A4 4 0 0 1 42.5 17.5V36.5A4 4 0 0 1 38.5 40.5H9.5A4 4 0 0 1 5.5 36.5V17.5A4 4 0 0 1 9.5 13.5Z",
  ),
  ...ring(24, 26, 7.5),
];

export const handPointing = () => [
  ...line(
    "M17.5 31V8.5A3 3 0 0 1 23.5 8.5V22.5C23.5 19.7 29 19.7 29 23C29 20.7 34.3 20.7 34.3 24C34.3 22 39.5 22 39.5 25.5V33C39.5 40 35 44.5 28.5 44.5H25.5C21.5 44.5 18.5 42.5 16 39L9 29.5C7 26.5 10.5 23.8 13 26Z",
  ),
  ...line("M23.5 22.5V26.5M29 23V27M34.3 24V27.5"),
];

const suitcaseBody = () => [
  ...frame(4.5, 13.5, 39, 29, 4.5),
  ...line("M16.5 13V7A3.5 3.5 0 0 1 20 3.5H28A3.5 3.5 0 0 1 31.5 7V13"),
];
export const suitcase = () => [...suitcaseBody(), ...line("M31.5 14V20"), ...block(28, 20, 7, 11.5, 2)];

const rocketUpright = () => [
  ...line("M24 2.5C30 7.5 32 13.5 32 20V29H16V20C16 13.5 18 7.5 24 2.5Z", 1),
  ...ring(24, 16.5, 3),
  ...line("M15.5 20L9.5 26V33L15.5 29.5M32.5 20L38.5 26V33L32.5 29.5", 1),
  ...line("M18.5 35V40M24 35V45M29.5 35V40"),
];
export const rocket = () => fitted(turn(rocketUpright(), 45), 4, 5, 42, 43);

const camcorder = () => [...solid(rectangle(12, 17, 17, 14, 3)), ...area("M30.5 22L36 18V30L30.5 26Z", 1)];
export const videoOn = () => camcorder();
export const videoOff = () => struckOut(camcorder(), [10.2, 36.8], [35.8, 11.2], 2.4);

export const playTriangle = (left: number, top: number, right: number, bottom: number, weight?: number) =>
  line(`M${left} ${top}L${right} ${(top + bottom) / 2}L${left} ${bottom}Z`, 0, weight);

export const bars = (xs: number[], top: number, bottom: number, weight?: number) =>
  xs.flatMap((x) => line(`M${x} ${top}V${bottom}`, 0, weight));

export const loudspeaker = () => [
  ...area("M4.5 18.5H11L21.5 9.5V38.5L11 29.5H4.5Z", 2),
  ...arcLine(23, 24, 8, -50, 50),
  ...arcLine(23, 24, 16, -50, 50),
];

export const downloadTray = () => [
  ...line("M10.5 27.5V33A3.5 3.5 0 0 0 14 36.5H33A3.5 3.5 0 0 0 36.5 33V27.5"),
  ...line("M23.5 10.5V28M15.5 20.5L23.5 28.5L31.5 20.5"),
];

const screen = () => frame(10.5, 10.5, 27, 27, 4);
export const enterFullscreen = () => [
  ...screen(),
  ...line("M17.5 30.5L30.5 17.5M23.5 17H31V24.5M24.5 31H17V23.5", 0, 2.4),
];
export const leaveFullscreen = () => [
  ...screen(),
  ...line("M32.5 15.5L26 22M26 15.5V22H32.5M15.5 32.5L22 26M15.5 26H22V32.5", 0, 2.4),
];

export const repeatArrows = () => [
  ...line("M16 24V21.5A2.5 2.5 0 0 1 18.5 19H31.5M28.3 16L31.8 19L28.3 22", 0, 2),
  ...line("M32 25V27.5A2.5 2.5 0 0 1 29.5 30H16.5M19.7 27L16.2 30L19.7 33", 0, 2),
];

export const infoInCircle = () => [...ring(24, 24, 19), ...line("M24 23V33"), ...disc(24, 15.5, 2.2)];
export const stopInCircle = () => [...ring(24, 24, 19), ...block(17, 17, 14, 14, 2.5)];

const triangle = () => path("M24 6.5L43 40H5Z", 4);
export const dangerLine = () => [...stroke(triangle()), ...line("M24 19V28"), ...disc(24, 33.5, 2)];
export const dangerSolid = () => [
  ...solid(path("M24 4L45.5 41.5H2.5Z", 5)),
  ...hole(rectangle(22.3, 17, 3.4, 12.5, 1.7)),
  ...hole(circle(24, 34.2, 2.1)),
];

export const shieldCheck = () => [
  ...line("M24 5.5L40 11.5V23C40 32.5 33.5 39.5 24 42.5C14.5 39.5 8 32.5 8 23V11.5Z", 2),
  ...line("M16.5 24L22 29.5L32 18.5"),
];

export const copySheets = () => [
  ...frame(16.5, 16.5, 25, 25, 4),
  ...line("M10.5 31.5A4 4 0 0 1 6.5 27.5V10.5A4 4 0 0 1 10.5 6.5H27.5A4 4 0 0 1 31.5 10.5"),
];
export const clipboardOut = () => [
  ...line("M15 9.5H12A4 4 0 0 0 8 13.5V38A4 4 0 0 0 12 42H36A4 4 0 0 0 40 38V13.5A4 4 0 0 0 36 9.5H33"),
  ...frame(16, 5.5, 16, 8, 2.5),
  ...line("M17 32.5L30.5 21.5M22 21H31V30"),
];

export const refresh = () => [
  ...arcLine(24, 24, 16, -150, -20),
  ...line("M40.5 10V19.5H31"),
  ...arcLine(24, 24, 16, 30, 160),
  ...line("M7.5 38V28.5H17"),
];

export const leaveDoor = () => [
  ...line("M20 41.5H11.5A4 4 0 0 1 7.5 37.5V10.5A4 4 0 0 1 11.5 6.5H20"),
  ...line("M18.5 24H41M31.5 14L41.5 24L31.5 34"),
];

export const headset = () => [
  ...line("M8.5 28V23A15.5 15.5 0 0 1 39.5 23V28"),
  ...solid(rectangle(5.5, 25, 8.5, 13, 3)),
  ...solid(rectangle(34, 25, 8.5, 13, 3)),
  ...line("M38.5 37C38.5 40.5 35 42.5 28 42.5"),
  ...disc(26.5, 42.3, 2.6),
];

export const menuLines = () => line("M7.5 13H40.5M7.5 24H40.5M7.5 35H28");
export const userInSquare = () => [
  ...frame(6.5, 6.5, 35, 35, 7),
  ...ring(24, 18.5, 5),
  ...line("M13.5 35C15 30.5 18.5 28.5 24 28.5C29.5 28.5 33 30.5 34.5 35"),
];
