/*
 * Draws the icons for an air conditioner's modes, fan speeds, air flow and locks. Nearly all are
 * drawings from the shared modules, combined or resized here. Two shapes used by the table, the
 * air flow and the night sky, are built once while the module loads, so code that draws them must
 * not alter them.
 */
import * as climate from "../drawings/climate";
import { clockFace, padlock, padlockOpen } from "../drawings/signs";
import { moon, moonAt, sun } from "../drawings/sky";
import { icon, layered } from "../kit/document";
import { iconTable } from "../kit/iconTable";
import { arcLine, line, ring } from "../kit/ink";
import { turn } from "../kit/shape";

/**
 * One flat shape: the unit's outline and five strokes. Each stroke starts as a vertical line below
 * the point 24, 10 and is turned about it, from -44 to 44 degrees in steps of 22, which spreads
 * them like a fan.
 */
const airFlow = [
  ...line("M6.5 18.5C6.5 12 9.5 9.5 14 9.5H34C38.5 9.5 41.5 12 41.5 18.5"),
  ...[-44, -22, 0, 22, 44].flatMap((angle) => turn(line("M24 26V37"), angle, [24, 10])),
];

/**
 * A list of separate shapes, unlike airFlow, so it has to be spread into the arguments of icon.
 */
const nightSky = [moon(), climate.star(30, 12, 5), climate.star(39.5, 17.5, 3.6), climate.star(31.5, 21, 3)];

/** Modes and settings of an air conditioner. */
export const climateModeIcons = iconTable({
  // One full-size drop in the middle and two at 0.68 of its size, ten units to either side of 24.
  dry: () => icon(climate.drop(24, 5), climate.drop(14, 26, 0.68), climate.drop(34, 26, 0.68)),
  auto: () => icon(climate.chasingArrows()),
  boost: () => icon(climate.dial()),
  buzzer: () => icon(clockFace()),
  cool: () => icon(climate.snowflake()),
  eco: () => icon(climate.leafSprig()),
  "fan-auto": () => icon(climate.chasingArrows(), climate.fan(4, 0.6)),
  "fan-average": () => icon(climate.fan(3, 0.85)),
  "fan-fast": () => icon(climate.fan(4)),
  "fan-hight": () => icon(climate.fan(8)),
  "fan-mid-high": () => icon(climate.fan(6)),
  "fan-slow": () => icon(climate.fan(2)),
  // The same three-part fan as fan-average, but at 1.08 instead of 0.85.
  fan: () => icon(climate.fan(3, 1.08)),
  "flow-horizontal": () => icon(turn(airFlow, -90)),
  "flow-vertical": () => icon(airFlow),
  heat: () => icon(sun()),
  "lock-closed": () => icon(padlock()),
  "lock-open": () => icon(padlockOpen()),
  "sleep-mode": () =>
    layered("0 0 48 48", [
      [
        "#00A453",
        ring(24, 26, 16.5),
        arcLine(11.5, 11, 5, 135, 315),
        arcLine(36.5, 11, 5, 225, 405),
        line("M13.5 38.5L10 42.5M34.5 38.5L38 42.5"),
      ],
      [
        undefined,
        moonAt(21.5, 27.5, 0.48),
        climate.star(28, 20.5, 3),
        climate.star(32.3, 26, 2.4),
        climate.star(28.5, 30, 2),
      ],
    ]),
  sleep: () => icon(...nightSky),
  // With half its line width the ring reaches 20.5 + 1.1 = 21.6 from the centre, and the fan is
  // reduced to 0.9 to go with it.
  turbo: () => icon(ring(24, 24, 20.5, 2.2), climate.fan(9, 0.9)),
});
