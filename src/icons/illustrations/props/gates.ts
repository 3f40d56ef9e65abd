import type { Layer } from "../../kit/document";
import { area, block, disc, line, ring } from "../../kit/ink";
import type { Shape } from "../../kit/shape";
import { paint } from "../colors";

// Gates, around the middle of the drive at 0,0, and the motors that move them.

const HEIGHT = 92;
const LEAF = 62;
const HINGE = 70;

const pillar = (x: number): Layer[] => [
  [paint.slate, block(x - 9, -HEIGHT - 10, 18, HEIGHT + 10, 2)],
  [paint.navy, block(x - 12, -HEIGHT - 16, 24, 7, 2)],
  [paint.slateLight, block(x - 5, -HEIGHT - 4, 3, 60, 1.5)],
];

/** A leaf that has swung towards the viewer: it narrows, and its free edge comes nearer. */
function leaf(side: -1 | 1, open: number): Shape {
  const angle = (open * 78 * Math.PI) / 180;
  const width = LEAF * Math.cos(angle);
  const nearer = 16 * Math.sin(angle);
  const x = (share: number) => side * (HINGE - 9 - width * share);
  const top = (share: number) => -HEIGHT + 12 - nearer * share * 0.4;
  const bottom = (share: number) => -7 + nearer * share;
  const bars = Array.from({ length: 6 }, (_, index) => index / 5);
  return [
    ...bars.flatMap((share) => line(`M${x(share)} ${top(share)}L${x(share)} ${bottom(share)}`, 0, 3.4)),
    ...line(`M${x(0)} ${top(0)}L${x(1)} ${top(1)}M${x(0)} ${bottom(0)}L${x(1)} ${bottom(1)}`, 0, 5),
    ...line(`M${x(0)} ${(top(0) + bottom(0)) / 2}L${x(1)} ${(top(1) + bottom(1)) / 2}`, 0, 3.4),
  ];
}

/** `left` and `right`: how far each leaf is open, from 0 to 1. */
export const swingGate = (
  left: number,
  right: number,
  colors: [string, string] = [paint.amber, paint.amber],
): Layer[] => [[colors[0], leaf(-1, left)], [colors[1], leaf(1, right)], ...pillar(-HINGE), ...pillar(HINGE)];

export const slidingGate = (open: number): Layer[] => {
  const left = -HINGE + 6 - open * 80;
  const width = 2 * HINGE - 12;
  const bars = Array.from({ length: 11 }, (_, index) => left + (width / 10) * index);
  return [
    [paint.slatePale, block(-HINGE - 82, -4, 2 * HINGE + 90, 3, 1)],
    [
      paint.amber,
      ...bars.map((x) => line(`M${x} ${-HEIGHT + 12}V-12`, 0, 3.4)),
      line(`M${left} ${-HEIGHT + 12}H${left + width}M${left} -12H${left + width}`, 0, 5),
    ],
    [paint.navy, disc(left + 14, -7, 4.5), disc(left + width - 14, -7, 4.5)],
    ...pillar(-HINGE),
    ...pillar(HINGE + 4),
  ];
};

/** The arrow that says which way something moves. */
export const motion = (from: number, to: number, y: number, color: string = paint.coral): Layer[] => {
  const back = to > from ? -8 : 8;
  return [[color, line(`M${from} ${y}H${to}M${to + back} ${y - 7}L${to} ${y}L${to + back} ${y + 7}`, 0, 4)]];
};

/** A linear motor: a cylinder that pushes a rod. */
export const jack = (): Layer[] => [
  [paint.slateLight, block(46, -4, 62, 8, 2)],
  [paint.navy, block(-84, -15, 20, 30, 4), ring(112, 0, 8, 5)],
  [paint.amber, block(-66, -13, 118, 26, 7)],
  [paint.amberDark, block(-66, 4, 118, 9, 4.5), block(44, -13, 8, 26, 2)],
  [paint.white, block(-54, -8, 40, 3, 1.5)],
  [paint.white, disc(-74, 0, 3.2)],
];

/** A motor housing with an arm that folds. */
export const armMotor = (): Layer[] => [
  [paint.navy, line("M20 -24L72 -4L116 -30", 0, 9)],
  [paint.slateLight, disc(72, -4, 4), disc(116, -30, 4)],
  [paint.amber, block(-46, -58, 62, 78, 10)],
  [paint.amberDark, area("M-36 -58H6A10 10 0 0 1 16 -48V-42H-46V-48A10 10 0 0 1 -36 -58Z")],
  [paint.navy, disc(-15, 0, 10)],
  [paint.white, disc(-15, 0, 6), block(-39, -32, 3, 26, 1.5)],
];

/** A motor on the ground whose pinion drives the rack of a sliding gate. */
export const pinionMotor = (): Layer[] => [
  [
    paint.slate,
    ...Array.from({ length: 15 }, (_, index) => block(-92 + index * 12.6, -66, 7, 9, 1)),
    block(-94, -74, 186, 10, 2),
  ],
  [paint.navy, disc(0, -48, 13), block(-52, -6, 104, 6, 2)],
  [paint.slateLight, disc(0, -48, 5)],
  [paint.amber, block(-42, -44, 84, 39, 9)],
  [paint.amberDark, area("M-33 -44H33A9 9 0 0 1 42 -35V-31H-42V-35A9 9 0 0 1 -33 -44Z")],
  [paint.white, block(-35, -25, 3, 13, 1.5), disc(24, -18, 4)],
];
