import type { GestureResponderEvent, NativeTouchEvent } from "react-native";

/** Longer than the pause between the two halves of a double press. */
const DOUBLE_PRESS = 500;
/** Half of what a thumb needs of a button, in px: further away lies another one. */
const SAME_SPOT = 24;

/** Browsers tell whose press it is, and the how many-th in a row. */
type NativePress = Partial<NativeTouchEvent> & { pointerType?: string; detail?: number };

let last = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY, element: {}, says: "" };

/**
 * Whether a press was meant for what it has hit: not the second half of a double press, where something else has come
 * under the finger meanwhile. That may be the same button with another text, or with another `subject`: what it acts on,
 * where no text says so. Keys and screen readers hit no spot, and always mean it.
 */
export function isMeant(event?: GestureResponderEvent, subject?: string): boolean {
  const { pageX: x, pageY: y, timestamp, pointerType, detail }: NativePress = event?.nativeEvent ?? {};
  if (!event || x === undefined || y === undefined || detail === 0) return true;
  const element = event.currentTarget as { textContent?: string };
  const press = {
    x,
    y,
    at: timestamp ?? event.timeStamp,
    element,
    says: `${subject} ${element.textContent}`,
  };

  // How quick a mouse's double click is, its owner has told the browser.
  const isFirst = pointerType === "mouse" && detail === 1;
  const isElsewhere = Math.hypot(x - last.x, y - last.y) >= SAME_SPOT;
  const isSame = element === last.element && press.says === last.says;
  const counts = isFirst || isElsewhere || isSame || press.at - last.at >= DOUBLE_PRESS;
  // Whoever goes on pressing still means what lay there first.
  last = counts ? press : { ...last, at: press.at };
  return counts;
}
