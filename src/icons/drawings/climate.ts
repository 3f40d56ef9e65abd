import { arcLine, area, disc, line, ray, ring, solid, stroke } from "../kit/ink";
import { path } from "../kit/path";
import { around, move, type Shape, scale, stretch } from "../kit/shape";

// Heat, cold, air and water.

export const snowflake = () => around(6, [...line("M24 24V6.5"), ...line("M18.8 9.5L24 14.7L29.2 9.5")]);

const dropPath = () => path("M0 0C4.5 5.5 7.5 9.5 7.5 13.5A7.5 7.5 0 0 1 -7.5 13.5C-7.5 9.5 -4.5 5.5 0 0Z");
export const drop = (x: number, top: number, size = 1) =>
  stroke(move(scale(dropPath(), size, [0, 0]), x, top));

const flamePath = () =>
  path(
    "M24.5 6.5C25 13.5 35 17.5 35 29.5A11 11 0 0 1 13 29.5C13 25 15 21.8 17.5 19.5C18 22.5 19.5 24 21 24C24.5 24 23 14 24.5 6.5Z",
  );
export const flame = () => stroke(flamePath());
export const flameAt = (x: number, y: number, size: number) =>
  solid(move(scale(flamePath(), size), x - 24, y - 24));

/** One rising line of heat, 10 high. */
export const heatWave = (x: number, top: number) =>
  line(`M${x + 1} ${top}C${x - 3.5} ${top + 3.5} ${x + 3.5} ${top + 6.5} ${x - 1} ${top + 10}`);

export const leafSprig = () => [
  ...line("M24 42V25"),
  ...line("M24 32C13 32.5 7.5 27 7 16C18 16.5 24 21.5 24 32Z"),
  ...line("M24 25C24 13.5 30 7 41 6.5C41 17.5 35 25 24 25Z"),
];

const boltSmall = () => solid(path("M26 14L16.5 26.5H23L22 34L31.5 21.5H25Z", 0.8));
export const flashInCircle = () => [...ring(24, 24, 19), ...boltSmall()];

export const thermometer = () => [
  ...line("M19 27.5V11.5A5 5 0 0 1 29 11.5V27.5A8.8 8.8 0 1 1 19 27.5Z"),
  ...disc(24, 34.7, 4),
  ...line("M24 33V19"),
];

/** The frost-free sign: a thermometer beside a snowflake. */
export const frostFree = () => [
  ...line("M11 26.5V11A4.5 4.5 0 0 1 20 11V26.5A8 8 0 1 1 11 26.5Z"),
  ...disc(15.5, 33.3, 3.4),
  ...line("M15.5 32V22"),
  ...around(3, line("M34 8.5V27.5", 0, 2.6), [34, 18]),
];

export const wind = () =>
  line(
    "M6.5 18.5H27.5A5.5 5.5 0 1 0 22 13M6.5 26H36A5.8 5.8 0 1 1 30.2 31.8M6.5 33.5H18.5A4.5 4.5 0 1 1 14 38",
  );

/** For fans with six blades or more. It is bent the way the fan turns: straight blades would look like petals. */
const sweptBladePath = () => path("M23 20.5C21.5 13.5 24.5 7.5 33 5.5C30.5 10 29.5 15 27 20.5Z");
const bladePath = () => path("M24 20.5C20.5 16 19 12.5 20 9C20.8 6 25.5 5 29 7.5C33.5 11 29.5 17 26.5 20.8Z");
/** A fan with curved blades around a hub. The more blades, the narrower they are. */
export function fan(blades: number, size = 1): Shape {
  const width = [0, 0, 1.15, 1.1, 1, 0.9, 0.78, 0.7, 0.62, 0.55][blades] ?? 0.5;
  const blade = solid(blades > 5 ? stretch(sweptBladePath(), width, 1) : stretch(bladePath(), width, 1));
  return scale([...around(blades, blade), ...disc(24, 24, 2.6)], size);
}

/** Three arrows chasing each other along a circle. */
export const chasingArrows = () =>
  around(3, [...arcLine(24, 24, 18, -84, 10), ...line("M36.2 22.5L41.8 27.8L45.8 21.4")]);

export const barometer = () => [
  ...ring(24, 24, 19),
  ...arcLine(24, 24, 11.5, 140, 400, 2.4),
  ...line("M24 24L30 18"),
  ...disc(24, 24, 3),
];

export const dial = () => [
  ...arcLine(24, 27, 18.5, 160, 380),
  ...[180, 225, 270, 315, 360].flatMap((angle) => ray([24, 27], 12, 12.8, angle, 2.4)),
  ...disc(24, 27, 3.6),
  ...line("M24 27L31.5 18.5"),
];

export const star = (x: number, y: number, size: number) => {
  const waist = size * 0.26;
  return area(
    `M${x} ${y - size}L${x + waist} ${y - waist}L${x + size} ${y}L${x + waist} ${y + waist}L${x} ${y + size}L${x - waist} ${y + waist}L${x - size} ${y}L${x - waist} ${y - waist}Z`,
    0.4,
  );
};
