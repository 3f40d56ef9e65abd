import type { View } from "react-native";

/**
 * Keeps the keyboard out of what lies beside the screen. Phones leave it out by themselves once it is hidden from
 * screen readers.
 */
export type KeepFocusOut = (view: View | null, isOut: boolean) => void;
