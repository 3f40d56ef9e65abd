import { type ReactNode, useContext, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";
import { useIsHeld } from "../page/Hold";
import { usePageInFront } from "../page/usePageInFront";
import { useSettled } from "../press/useSettled";
import { DialogQueueContext } from "./DialogQueueContext";
import { urgent } from "./urgent";

const never = () => () => undefined;

/** Whether nothing lies over the page: neither another one nor a dialog or a ring. */
function useIsUncovered(): boolean {
  const queue = useContext(DialogQueueContext);
  const dialog = useSyncExternalStore(queue?.subscribe ?? never, () => queue?.getShown());
  const isUrgent = useIsHeld(urgent);
  return usePageInFront() && !dialog && !isUrgent;
}

interface SettlingViewProps {
  /** Names what is shown: under another name, it is new to the user. */
  name: string;
  /** What it shows has to be within reach at once, as whatever stops a gate. */
  isSettled?: boolean;
  /** For how long it takes no press, in ms. */
  settlingTime?: number;
  children: ReactNode;
}

/**
 * For buttons that appear where others were. They take no press that began before them, and none at first:
 * it would be the second half of a double tap, and meant for what was there.
 */
export function SettlingView({ name, isSettled = false, settlingTime, children }: SettlingViewProps) {
  const isShown = useIsUncovered();
  const takesPresses = useSettled({ name, isShown, settlingTime }) || isSettled;
  return (
    <View key={name} style={styles.view} pointerEvents={takesPresses ? "auto" : "none"}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ view: { flexGrow: 1, flexShrink: 1 } });
