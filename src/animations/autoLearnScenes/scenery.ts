import { at, backdrop } from "@/icons/illustrations/canvas";
import { paint } from "@/icons/illustrations/colors";
import { house } from "@/icons/illustrations/props/things";
import type { Layer } from "@/icons/kit/document";
import { area, block, disc } from "@/icons/kit/ink";
import { path } from "@/icons/kit/path";
import type { AnimationLayer } from "../kit/document";
import { lines, outline, painted, trim } from "../kit/shapes";
import type { Easing, Key } from "../kit/tracks";

// The surroundings of a gate, and the signs that point out how it moves.

const smooth: Easing = [0.4, 0, 0.2, 1];

/** The home behind the gate, seen when it opens. */
export const homeLayer = (): AnimationLayer => ({
  name: "maison",
  shapes: painted([
    ...backdrop(),
    [paint.greenPale, area("M8 214C6 176 60 156 120 154H216C276 156 329 176 327 214Z")],
    [paint.green, disc(66, 136, 17), disc(84, 143, 13), disc(262, 134, 18), disc(282, 145, 12)],
    [paint.greenDark, block(64.5, 138, 3, 26, 1), block(260.5, 138, 3, 28, 1)],
    ...at(house(), 177, 164, 0.74),
    [paint.paper, area("M167 164H187L258 214H84Z")],
  ]),
});

/** A post with its cap, its middle at `x`. */
const post = (x: number, top: number) =>
  painted([
    [paint.slate, block(x - 7, top, 14, 214 - top, 1)],
    [paint.slateLight, block(x - 4, top + 8, 2.5, 70, 1.2)],
    [paint.navy, block(x - 9.5, top - 5, 19, 6, 2)],
  ]);

/** On and off for as long as the scene lasts. */
function blinking(end: number, low: number): Key<number>[] {
  const keys: Key<number>[] = [];
  for (let frame = 0; frame < end; frame += 30) {
    keys.push({ frame, value: 100, ease: "hold" }, { frame: frame + 16, value: low, ease: "hold" });
  }
  return keys;
}

const LIGHTS = 4;

/** The panel of the motor: a light for each phase so far, the newest blinking. */
const panel = (x: number, phase: number, end: number): AnimationLayer[] => {
  const lights = Array.from({ length: LIGHTS }, (_, index) => disc(x, 100 + index * 9, 2.4));
  return [
    {
      name: "voyant",
      opacity: blinking(end, 15),
      shapes: painted([[paint.amber, ...lights.slice(phase, phase + 1)]]),
    },
    {
      name: "boitier",
      shapes: painted([
        [paint.navy, block(x - 5.5, 92, 11, 43, 3)],
        [paint.slate, ...lights.slice(phase)],
        ...lights.slice(0, phase).map((light): Layer => [paint.amber, light]),
      ]),
    },
  ];
};

/** The lamp that warns of a moving gate. */
const beacon = (x: number, end: number): AnimationLayer[] => [
  { name: "lueur", opacity: blinking(end, 0), shapes: painted([[paint.amberPale, disc(x, 14, 9)]]) },
  { name: "feu", shapes: painted([[paint.amber, area(`M${x - 5} 19V13A5 5 0 0 1 ${x + 5} 13V19Z`)]]) },
];

/** The posts on both sides of the drive, with the motor's panel and its lamp. */
export const postsLayers = (left: number, right: number, phase: number, end: number): AnimationLayer[] => [
  ...panel(right, phase, end),
  ...beacon(left, end).reverse(),
  { name: "piliers", shapes: [...post(left, 24), ...post(right, 24)] },
];

/** Short rays where a leaf meets its stop. */
export const knock = (x: number, y: number, frame: number): AnimationLayer => ({
  name: "butee",
  anchor: [x, y],
  scale: [
    { frame, value: [50, 50], ease: smooth },
    { frame: frame + 14, value: [110, 110] },
  ],
  opacity: [
    { frame: 0, value: 0, ease: "hold" },
    { frame, value: 100, ease: "hold" },
    { frame: frame + 12, value: 100, ease: smooth },
    { frame: frame + 34, value: 0 },
  ],
  shapes: [
    lines(
      path(
        [-150, -110, -70, -30]
          .map((degrees) => {
            const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
            return `M${x + 9 * cos} ${y + 9 * sin}L${x + 18 * cos} ${y + 18 * sin}`;
          })
          .join(""),
      ),
      outline(paint.coral, { width: 3 }),
    ),
  ],
});

/** A line that grows on the ground while a leaf travels, and disappears before the scene starts again. */
export const measure = (
  from: number,
  to: number,
  start: number,
  end: number,
  gone: number,
): AnimationLayer => {
  const y = 238;
  return {
    name: "mesure",
    opacity: [
      { frame: 0, value: 0, ease: "hold" },
      { frame: start, value: 100, ease: "hold" },
      { frame: gone, value: 100, ease: smooth },
      { frame: gone + 20, value: 0 },
    ],
    shapes: [
      lines(path(`M${from} ${y - 5}V${y + 5}`), outline(paint.coral, { width: 3 })),
      lines(
        path(`M${from} ${y}H${to}`),
        trim(0, [
          { frame: start, value: 0, ease: [0.33, 0, 0.67, 1] },
          { frame: end, value: 100 },
        ]),
        outline(paint.coral, { width: 3 }),
      ),
    ],
  };
};
