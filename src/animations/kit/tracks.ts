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

const isMoving = <T>(track: Track<T>): track is readonly Key<T>[] =>
  Array.isArray(track) && typeof track[0] === "object" && track[0] !== null && "frame" in track[0];

/** The format wants each key's value in a list, a lone number too. */
const listed = (value: unknown) => (Array.isArray(value) ? value : [value]);

export function property<T>(track: Track<T>) {
  if (!isMoving(track)) return { a: 0, k: track };
  const keys = track.map(({ frame, value, ease = linear }, index) => {
    const key = { t: frame, s: listed(value) };
    if (index === track.length - 1) return key;
    if (ease === "hold") return { ...key, h: 1 };
    const [x1, y1, x2, y2] = ease;
    return { ...key, o: { x: [x1], y: [y1] }, i: { x: [x2], y: [y2] } };
  });
  return { a: 1, k: keys };
}
