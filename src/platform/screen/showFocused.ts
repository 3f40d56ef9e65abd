import { TextInput } from "react-native";

/** What React Native's elements have in common with a browser's. Only lists have `scrollTo`. */
interface NativeElement {
  parentElement: NativeElement | null;
  scrollTop: number;
  getBoundingClientRect(): { bottom: number };
  scrollTo?(place: { y: number }): void;
}

/** How much stays visible below the field, in px, to show that there is more. */
const BELOW = 16;

/** Brings the field that has the focus back into sight in a list that the keyboard has made shorter. */
export function showFocused() {
  const field = TextInput.State.currentlyFocusedInput() as unknown as NativeElement | null;
  let list = field?.parentElement;
  while (list && !list.scrollTo) list = list.parentElement;
  if (!field || !list) return;
  const covered = field.getBoundingClientRect().bottom + BELOW - list.getBoundingClientRect().bottom;
  if (covered > 0) list.scrollTo?.({ y: list.scrollTop + covered });
}
