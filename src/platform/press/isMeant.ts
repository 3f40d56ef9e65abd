import type { GestureResponderEvent, NativeTouchEvent } from "react-native";

/** Longer than the pause between the two halves of a double press. */
const DOUBLE_PRESS = 500;
/** Whoever wants a gate to stand presses on and on, and not always that quickly. */
const STOPPING = 1000;
/** Half of what a thumb needs of a button, in px: further away lies another one. */
const SAME_SPOT = 24;

export interface Purpose {
  /** Whatever was meant: on what stops a gate no press is lost. */
  alwaysCounts?: boolean;
  /** What it acts on, where its text doesn't say so: the bin of the chosen row, once another one is chosen. */
  subject?: string;
}

/** Browsers tell whose press it is, and the how many-th in a row. */
type NativePress = Partial<NativeTouchEvent> & { pointerType?: string; detail?: number };

/** The last press that counted. One that is lost and pressed again, as nothing has happened, is meant by then. */
let last = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY, element: {}, says: "", wait: DOUBLE_PRESS };

/**
 * Whether a press was meant for what it has hit: not the second half of a double press, where something else has come
 * under the finger meanwhile. That may be the same button with another text. Keys and screen readers hit no spot, and
 * always mean it.
 */
export function isMeant(event?: GestureResponderEvent, { alwaysCounts, subject }: Purpose = {}): boolean {
  const { pageX: x, pageY: y, timestamp, pointerType, detail }: NativePress = event?.nativeEvent ?? {};
  if (!event || x === undefined || y === undefined || detail === 0) return true;
  const element = event.currentTarget as { textContent?: string };
  const says = `${subject} ${element.textContent}`;
  const at = timestamp ?? event.timeStamp;

  // How quick a mouse's double click is, its owner has told the browser.
  const isFirst =
    (pointerType === "mouse" && detail === 1 && last.wait === DOUBLE_PRESS) || at - last.at >= last.wait;
  const isSame = element === last.element && says === last.says;
  const isElsewhere = Math.hypot(x - last.x, y - last.y) >= SAME_SPOT;
  const counts = alwaysCounts || isFirst || isSame || isElsewhere;
  if (counts) last = { x, y, at, element, says, wait: alwaysCounts ? STOPPING : DOUBLE_PRESS };
  // As long as somebody goes on pressing what was a stop, nothing that has come there starts the gate again.
  else if (last.wait === STOPPING) last.at = at;
  return counts;
}
