/** A Bézier timing curve: the handle that leaves one key and the handle that reaches the next. */
export type Easing = readonly [x1: number, y1: number, x2: number, y2: number];

export const linear: Easing = [0.167, 0.167, 0.833, 0.833];

export interface Key<T> {
  frame: number;
  value: T;
  /** How the value moves on to the next key; "hold" keeps it until then. */
  ease?: Easing | "hold";
}

/** A value that stays, or the keys that it moves through. */
export type Track<T> = T | readonly Key<T>[];

export const isMoving = <T>(track: Track<T>): track is readonly Key<T>[] =>
  Array.isArray(track) && typeof track[0] === "object" && track[0] !== null && "frame" in track[0];

/** The format wants each key's value in a list, even a single number or path. */
const listed = (value: unknown) => (Array.isArray(value) ? value : [value]);

/** Paths have their handles as plain numbers, everything else has them in lists. */
const isPath = (value: unknown) => typeof value === "object" && !Array.isArray(value);

/** `index` is the property's number in its authoring tool, which players ignore. */
export function property<T>(track: Track<T>, index?: number) {
  const numbered = index === undefined ? {} : { ix: index };
  if (!isMoving(track)) return { a: 0, k: track, ...numbered };
  const keys = track.map(({ frame, value, ease = linear }, place) => {
    const key = { t: frame, s: listed(value) };
    // The last key, too: Android's player drops one that isn't held behind one that is.
    if (ease === "hold") return { ...key, h: 1 };
    if (place === track.length - 1) return key;
    const handle = (x: number, y: number) => (isPath(value) ? { x, y } : { x: [x], y: [y] });
    const [x1, y1, x2, y2] = ease;
    return { i: handle(x2, y2), o: handle(x1, y1), ...key };
  });
  return { a: 1, k: keys, ...numbered };
}
