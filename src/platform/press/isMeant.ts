import type { GestureResponderEvent, NativeTouchEvent } from "react-native";

/** Longer than the pause between the two halves of a double press. */
const DOUBLE_PRESS = 500;
/** The same pause after a gate's stop, which worried users press again and again, but not always that quickly. */
const STOPPING = 1000;
/** Half of the width that a button needs for a thumb, in px: a press further away hits another button. */
const SAME_SPOT = 24;

export interface Purpose {
  /** For buttons that stop a gate: no press on them is lost. */
  alwaysCounts?: boolean;
  /** What the button acts on, where its text doesn't say so: a bin deletes another row once another one is chosen. */
  subject?: string;
}

/** Browsers add the kind of pointer, and how many presses have followed quickly on one another (`detail`). */
type NativePress = Partial<NativeTouchEvent> & { pointerType?: string; detail?: number };

/** The last press that counted. Dropped presses don't replace it, so pressing again gets through. */
let last = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY, element: {}, says: "", wait: DOUBLE_PRESS };

/**
 * Returns whether a press was meant for what it has hit. The second half of a double press wasn't, if something else
 * has come under the finger meanwhile: another button, or the same one with another text. Keys and screen readers press
 * no spot, so their presses always count.
 */
export function isMeant(event?: GestureResponderEvent, { alwaysCounts, subject }: Purpose = {}): boolean {
  const { pageX: x, pageY: y, timestamp, pointerType, detail }: NativePress = event?.nativeEvent ?? {};
  if (!event || x === undefined || y === undefined || detail === 0) return true;
  const element = event.currentTarget as { textContent?: string };
  const says = `${subject} ${element.textContent}`;
  const at = timestamp ?? event.timeStamp;

  // The browser itself knows how quick its owner's double clicks with a mouse are.
  const isFirst =
    (pointerType === "mouse" && detail === 1 && last.wait === DOUBLE_PRESS) || at - last.at >= last.wait;
  const isSame = element === last.element && says === last.says;
  const isElsewhere = Math.hypot(x - last.x, y - last.y) >= SAME_SPOT;
  const counts = alwaysCounts || isFirst || isSame || isElsewhere;
  if (counts) last = { x, y, at, element, says, wait: alwaysCounts ? STOPPING : DOUBLE_PRESS };
  // While somebody keeps pressing where the stop was, a button that has come there doesn't start the gate again.
  else if (last.wait === STOPPING) last.at = at;
  return counts;
}
