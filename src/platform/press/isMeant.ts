import type { GestureResponderEvent, NativeTouchEvent } from "react-native";

/** Longer than the pause between the two halves of a double press. */
const DOUBLE_PRESS = 500;
/** Half of what a thumb needs of a button, in px: further away lies another one. */
const SAME_SPOT = 24;

interface Press {
  x: number;
  y: number;
  at: number;
  /** What lay under the finger. */
  element: unknown;
  /** What that said: wizards give their button another task. */
  says: string;
}

/** Browsers tell whose press it is, and the how many-th in a row. */
type NativePress = Partial<NativeTouchEvent> & { pointerType?: string; detail?: number };

let last: Press | undefined;

/**
 * Whether a press was meant for what it has hit: not the second half of a double press, where something else has come
 * under the finger meanwhile. Keys and screen readers hit no spot, and always mean it.
 */
export function isMeant(event?: GestureResponderEvent, label?: string): boolean {
  const { pageX: x, pageY: y, timestamp, pointerType, detail }: NativePress = event?.nativeEvent ?? {};
  if (!event || x === undefined || y === undefined || detail === 0) return true;
  const element = event.currentTarget as unknown as { textContent?: string };
  const press = { x, y, at: timestamp ?? event.timeStamp, element, says: `${label} ${element.textContent}` };

  // How quick a mouse's double click is, its owner has told the browser.
  const isFirst = pointerType === "mouse" && detail === 1;
  const isSecondHalf =
    last !== undefined &&
    !isFirst &&
    press.at - last.at < DOUBLE_PRESS &&
    Math.hypot(x - last.x, y - last.y) < SAME_SPOT &&
    (element !== last.element || press.says !== last.says);
  // Whoever goes on pressing still means what lay there first.
  last = last && isSecondHalf ? { ...last, at: press.at } : press;
  return !isSecondHalf;
}
