import { paint } from "@/icons/illustrations/colors";
import { path } from "@/icons/kit/path";
import { add, minus, type Point, type Segment, turn, unit } from "@/icons/kit/shape";
import type { AnimationLayer } from "../kit/document";
import { type Bezier, bezier, patch, type ShapeItem } from "../kit/shapes";
import type { Easing, Key, Track } from "../kit/tracks";
import { stored } from "./time";

// A cat that sits with its back to us and watches the gate. Everything is drawn in canvas pixels.

const GREY = "#263238";

export interface Placement {
  head: Point;
  body: Point;
}

const NAPE: Point = [177, 146];
const MIDDLE: Point = [167.5, 125];
const TAIL_ROOT: Point = [157, 211];
const TAIL_LEAN = -9;

/** Where the cat sits. The ground in front of each gate is at another height. */
export const placements = {
  base: { head: NAPE, body: MIDDLE },
  lowered: { head: [177, 148.5], body: [167.75, 127.5] },
  sliding: { head: NAPE, body: [173.5, 121] },
} satisfies Record<string, Placement>;

/** One coloured area around its own origin. Its outline stays the same, or moves through keys. */
const part = (
  name: string,
  origin: Point,
  color: string,
  outline: string | Track<Bezier>,
  opacity = 100,
): ShapeItem =>
  patch(color, typeof outline === "string" ? outlineOf(outline) : outline, { name, origin, opacity });

const outlineOf = (data: string) => {
  const [contour] = path(data);
  if (!contour) throw new Error("An outline needs a line");
  return bezier(contour);
};

// --- Tail

type Spine = readonly (readonly [x: number, y: number, width: number])[];

/** The tail's root lies in the body and never moves. */
const ROOT: readonly [Point, Point] = [
  [152.8, 204.6],
  [162.7, 216],
];

const TAIL_ORIGIN: Point = [125.399, 183.246];

const upright: Spine = [
  [140, 215.8, 15],
  [120, 207, 14.5],
  [117, 183, 13.5],
  [126.5, 161, 12.5],
  [126, 144.5, 12],
  [113.6, 139, 11],
  [107.3, 146, 0],
];
const lying: Spine = [
  [143, 218, 14.5],
  [125, 221.8, 14],
  [107, 220.5, 13.5],
  [94, 212, 13],
  [88.5, 198, 12.5],
  [90.5, 185, 11.5],
  [93.5, 178.5, 0],
];

/** A tail along its spine: down its outer side to the tip and back, 15 smooth corners. */
function tail(spine: Spine): Bezier {
  const middle = (index: number): Point => {
    const [x, y] = spine[index] ?? [0, 0];
    return [x, y];
  };
  const beside = (index: number, side: 1 | -1): Point => {
    const before = index ? middle(index - 1) : TAIL_ROOT;
    const [dx, dy] = unit(minus(middle(Math.min(index + 1, spine.length - 1)), before));
    return add(middle(index), [-dy, dx], ((spine[index]?.[2] ?? 0) / 2) * side);
  };
  const sides = spine.slice(0, -1).map((_, index) => index);
  const corners: Point[] = [
    ROOT[0],
    ...sides.map((index) => beside(index, 1)),
    middle(spine.length - 1),
    ...sides.map((index) => beside(index, -1)).reverse(),
    ROOT[1],
  ];
  const along = (index: number): Point => {
    const [before, after] = [corners[index - 1], corners[index + 1]];
    if (!before || !after) return [0, 0];
    const [dx, dy] = minus(after, before);
    return index === spine.length ? [dx * 2, dy * 2] : [dx, dy];
  };
  const segments = corners.slice(1).map((to, index): Segment => {
    const from = corners[index] as Point;
    return { to, curve: [add(from, along(index), 1 / 6), add(to, along(index + 1), -1 / 6)] };
  });
  const [contour] = turn([{ start: ROOT[0], segments, closed: true }], -TAIL_LEAN, TAIL_ROOT);
  if (!contour) throw new Error("A tail needs a spine");
  return bezier(contour);
}

const swingsOut: Easing = [0.333, 0, 0.208, 1];
const swingsOutLater: Easing = [0.167, 0, 0.208, 1];
const swingsBack: Easing = [0.485, 0, 0.141, 1];

/** Frames on which the tail stands up and lies down in turn, each with the easing that follows it. */
const sway: readonly (readonly [frame: number, ease: Easing])[] = [
  [0, swingsOut],
  [28.084, [0.485, 0, 0.833, 1]],
  [60.519, swingsOut],
  [88.603, swingsBack],
  [120.198, swingsOutLater],
  [150.038, swingsBack],
  [181.633, swingsOutLater],
  [209.716, swingsBack],
  [241.311, swingsOutLater],
  [269.395, swingsBack],
  [300.991, swingsOutLater],
  [334.545, swingsBack],
  [366.14, swingsOutLater],
  [401.654, swingsBack],
  [433.249, swingsOutLater],
  [465, swingsBack],
  [496.595, swingsOutLater],
  [525, swingsBack],
  [556.595, swingsOutLater],
  [585, swingsBack],
  [616.595, swingsOutLater],
];

// --- Head

const leansOver: Easing = [0.463, 0, 0.621, 1];
const waits: Easing = [0.333, 0, 0.054, 1];
const comesBack: Easing = [0.333, 0, 0, 1];
const rests: Easing = [0.333, 0, 0.833, 1];

const lean = (frame: number): Key<number>[] => [
  { frame, value: 7, ease: leansOver },
  { frame: frame + 19, value: 3, ease: waits },
];
const calmTilt = (frame: number): Key<number>[] => [
  ...lean(frame),
  { frame: frame + 37, value: 3, ease: comesBack },
  { frame: frame + 60, value: 7, ease: rests },
];
/** Swings on until the head is upright, and springs back. */
const bouncingTilt = (frame: number): Key<number>[] => [
  ...lean(frame),
  { frame: frame + 37, value: 3, ease: [0.333, 0, 0.833, 0.833] },
  { frame: frame + 44, value: 0, ease: [0.167, 0.167, 0, 1] },
  { frame: frame + 60, value: 7, ease: rests },
];

const EAR_ORIGIN: Point = [154.806, 109.572];
const restingEar = outlineOf("M166 111.5C142.5 94 148.6 107 152.5 123.7Z");
const flickedEar = outlineOf("M163.4 113.4C142.3 97.4 147.4 109.5 152.5 123.7Z");

const flick = (frame: number): Key<Bezier>[] => [
  { frame, value: restingEar, ease: [0.333, 0, 0.667, 1] },
  { frame: frame + 5, value: flickedEar, ease: [0.333, 0, 0.667, 1] },
  { frame: frame + 9, value: restingEar, ease: [0.167, 0, 0.833, 1] },
];

// --- The figure

interface Timeline {
  sway: Key<Bezier>[];
  tilts: Key<number>[];
  flicks: Key<Bezier>[];
}

const withStoredEnd = <T>(keys: Key<T>[]): Key<T>[] =>
  keys.map((key, index) => (index === keys.length - 1 ? { ...key, frame: stored(key.frame) } : key));

const timeline = (sways: number, tilts: Key<number>[], flicks: number[]): Timeline => ({
  sway: withStoredEnd(
    sway
      .slice(0, sways)
      .map(([frame, ease], index) => ({ frame, value: tail(index % 2 ? lying : upright), ease })),
  ),
  tilts: withStoredEnd(tilts),
  flicks: withStoredEnd(flicks.flatMap(flick)),
});

const tilts = [...calmTilt(160), ...calmTilt(299), ...bouncingTilt(421)];

/** How the cat moves within 450 frames; shorter scenes show their part of it. */
export const shortTimeline = () => timeline(15, tilts, [179, 318, 440]);
export const longTimeline = () => timeline(21, [...tilts, ...bouncingTilt(539)], [179, 318, 440, 558]);

export const catLayers = ({ head, body }: Placement, { sway, tilts, flicks }: Timeline): AnimationLayer[] => [
  {
    name: "queue Silhouettes",
    anchor: TAIL_ROOT,
    rotation: TAIL_LEAN,
    shapes: [part("Groupe 2", TAIL_ORIGIN, paint.amber, sway)],
  },
  {
    name: "tete chat Silhouettes",
    anchor: NAPE,
    position: head,
    rotation: tilts,
    shapes: [
      // Far outside: the head's turning point in the tool that the figure was first drawn with.
      { ...part("Forme 1", [0, 0], paint.amber, "M-518.335 825.807"), np: 3 },
      part(
        "Groupe 1",
        [187.018, 105.908],
        paint.amber,
        "M179 110C182 103 186 98 189.7 96.7C193 101 195.1 108 195.1 115.2Z",
      ),
      part(
        "Groupe 2",
        [177.403, 128.438],
        paint.amber,
        "M176 108.5C190 108.5 200.5 115.5 200.5 126.5C200.5 135 196 139.5 191 142.5C188 146 185 147.5 176.5 147.5C168 147.5 165 146 162 142.5C155 139 151.5 133.5 151.5 126C151.5 115 162 108.5 176 108.5Z",
      ),
      part("Groupe 3", EAR_ORIGIN, paint.amber, flicks),
    ],
  },
  {
    name: "corps chat Silhouettes",
    anchor: MIDDLE,
    position: body,
    shapes: [
      part(
        "Groupe 1",
        [167.5, 219.197],
        paint.navy,
        "M0.2 219.2C-9.3 218.95 344.3 218.95 334.8 219.2C344.3 219.45 -9.3 219.45 0.2 219.2Z",
      ),
      part(
        "Groupe 2",
        [187.102, 176.005],
        GREY,
        "M187 169.1C187.3 173 187.3 178 187 182.9C186.8 178 186.8 173 187 169.1Z",
      ),
      part(
        "Groupe 3",
        [182.134, 215.097],
        "#000000",
        "M187.1 212C182 212 178 214 177.2 218.2C179 216 181 215 183 214C185 213 186 212.6 187.1 212",
        30,
      ),
      part(
        "Groupe 4",
        [181.624, 182.441],
        "#000000",
        "M186.2 174.6C181 177 177.5 183 177.1 190.3C178.5 187 179.5 184 181 181.5C182.5 179 184 177 186.2 174.6",
        31,
      ),
      part(
        "Groupe 5",
        [156.561, 183.23],
        GREY,
        "M152.8 181L155 185L157 180L159 186L160.4 182.5L159.1 186.8L157 181.6L154.8 186.2Z",
      ),
      part(
        "Groupe 7",
        [183.675, 206.907],
        GREY,
        "M189 195.2C187 206 182 212 175.7 218.6C181.5 212 186.4 206 189 195.2Z",
      ),
      part(
        "Groupe 8",
        [181.284, 183.394],
        GREY,
        "M187 174.5C181 178 178 184 177.3 192.3C177.6 184 180.6 178 187 174.5Z",
      ),
      part(
        "Groupe 9",
        [166.648, 182.656],
        paint.amber,
        "M165 146C169 141.6 185 141.6 189 146C190.5 165 195.5 180 194.6 200C193.5 220 178 219.3 150 219.3C122.5 216 134 187 143.5 176C152 166 160.5 160 165 146Z",
      ),
      part(
        "Groupe 10",
        [185.278, 215.97],
        GREY,
        "M174.2 219.3C180 209.5 193.9 209.8 193.9 217C193.9 220 182 219.6 174.2 219.3C182 219 193 219.2 193.2 217C193 211 181 210.5 174.2 219.3Z",
      ),
      part(
        "Groupe 11",
        [185.458, 215.827],
        paint.amber,
        "M174.2 219.3C180 209.7 193.8 210 193.8 217C193.6 219.8 182 219.4 174.2 219.3",
      ),
      part(
        "Groupe 12",
        [165.754, 219.428],
        paint.mist,
        "M131.4 219.4C140 215.6 191 215.6 200.1 219.4C191 223.3 140 223.3 131.4 219.4Z",
      ),
    ],
  },
];
