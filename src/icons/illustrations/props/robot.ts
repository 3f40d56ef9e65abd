import type { Layer } from "../../kit/document";
import { area, block, disc, line, ring } from "../../kit/ink";
import { paint } from "../colors";

// The robot of the pictures. Each part is drawn at its place on the canvas, because the creation animation moves the
// same parts.

export const antenna = (): Layer[] => [
  [paint.navy, block(217.5, 68, 3, 14, 1)],
  [paint.amber, disc(219, 67, 5)],
  [paint.white, disc(217.4, 65.4, 1.3)],
];

export const head = (): Layer[] => [
  [paint.navy, block(204, 136, 29, 8, 2)],
  [paint.amber, block(166, 95, 16, 28, 6), block(255, 95, 16, 28, 6)],
  [paint.navy, block(174, 92, 3, 34, 1.5), block(260, 92, 3, 34, 1.5)],
  [paint.amber, block(176, 76, 85, 63, 20)],
  [
    paint.white,
    area(
      "M184 96C184 88 190 83.5 198 83.5C200 83.5 200 86.5 198 86.8C191.5 87.5 187.5 90.5 187 96C186.8 98 184 98 184 96Z",
    ),
  ],
  [paint.navy, block(184, 97, 69, 27, 13.5)],
  [
    paint.white,
    disc(203, 109, 4.2),
    disc(234, 109, 4.2),
    line("M215.5 113C217.5 115 219.5 115 221.5 113", 0, 1.8),
  ],
];

export const body = (): Layer[] => [
  [paint.amber, block(179, 147, 84, 84, 14)],
  [paint.amberDark, area("M193 147H249A14 14 0 0 1 263 161V163H179V161A14 14 0 0 1 193 147Z")],
  [paint.white, block(185.5, 170, 3.5, 26, 1.7), disc(187.2, 202, 1.8)],
  [paint.navy, disc(221, 196, 17)],
  [paint.white, disc(221, 196, 12.5)],
  [paint.amber, ring(221, 196, 6.5, 2.4), disc(221, 196, 2)],
];

/** The arm at the viewer's right, hanging from its shoulder at 258.5, 170.3. */
export const hangingArm = (): Layer[] => [
  [paint.amber, line("M261 172L277 197", 0, 13)],
  [paint.amber, line("M278 199L281 218", 0, 12)],
  [paint.navy, disc(258.7, 169.5, 10.5), disc(278, 198, 6.5)],
  [
    paint.navy,
    line("M281.5 219V224", 0, 7),
    line("M276 233C274 227 277.5 224 281.5 224C285.5 224 289.5 227 288 233", 0, 4.5),
  ],
];

/** The upper arm at the viewer's left, from its shoulder at 182.8, 168.3 to the elbow. */
export const upperArm = (): Layer[] => [
  [paint.amber, line("M182.8 168.5L152.5 168.5", 0, 13)],
  [paint.navy, disc(182.8, 168.5, 10.2)],
];

/** The raised forearm, turning about its elbow at 150.5, 165.2. */
export const forearm = (): Layer[] => [
  [paint.amber, line("M150 165L139 145", 0, 12)],
  [paint.navy, disc(150.5, 165.5, 7)],
  [
    paint.navy,
    line("M138.5 144L137 141", 0, 7),
    line(
      "M128.5 139.5C127 133 130.5 130 131.5 130.5M137.5 140.5C144 138 144.5 133 142.5 130.5M129.5 138C131 141.5 137 142.5 141 139",
      0,
      4.2,
    ),
  ],
];

export const robot = (): Layer[] => [
  ...upperArm(),
  ...forearm(),
  ...hangingArm(),
  ...body(),
  ...antenna(),
  ...head(),
];
