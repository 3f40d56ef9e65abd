import type { RefObject } from "react";
import { StyleSheet, View } from "react-native";
import {
  type CallViewHandle,
  DoorSlides,
  doRecordAction,
  LiveBar,
  type LiveBarProps,
  RECORD_ACTION_END_RECORDING,
  RECORD_ACTION_SNAPSHOT,
  RECORD_ACTION_START_RECORDING,
} from "@/features/doorCalls";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { useTheme } from "@/theme";

interface ActionAreaProps {
  itemId: RecordId;
  /** What the door phone opens. */
  openers: readonly string[];
  connected?: boolean;
  enabled: boolean;
  call: RefObject<CallViewHandle | null>;
  /** A low strip over the picture, in a phone that lies. */
  isCompact?: boolean;
}

const say = (text: string) => showToast(text, { position: "top" });

function actionsOf(itemId: RecordId, call: ActionAreaProps["call"]): LiveBarProps["actions"] {
  return {
    shoot() {
      say("Snapshot");
      doRecordAction(itemId, RECORD_ACTION_SNAPSHOT);
    },
    talk: (isPressed) => say(isPressed ? "talking" : "no more talking"),
    record(isPressed) {
      say(isPressed ? "start recording" : "end recording");
      doRecordAction(itemId, isPressed ? RECORD_ACTION_START_RECORDING : RECORD_ACTION_END_RECORDING);
    },
    toggleLoudSpeaker: () => call.current?.toggleLoudSpeakers(),
  };
}

/** What can be done at the door: talk, record, open. */
export function ActionArea({
  itemId,
  openers,
  connected,
  enabled,
  call,
  isCompact = false,
}: ActionAreaProps) {
  const { theme } = useTheme();
  const veil = theme["card--color--deactivated-overlay"] ?? "#00000044";
  return (
    <View style={isCompact ? styles.strip : styles.area}>
      <View style={isCompact && styles.compactBar}>
        <LiveBar actions={actionsOf(itemId, call)} enabled={enabled} />
      </View>
      <View style={isCompact && styles.compactSlides}>
        <DoorSlides itemId={itemId} openers={openers} enabled={connected !== false} />
      </View>
      {connected === false && <View style={[styles.veil, { backgroundColor: veil }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { padding: 16, gap: 12 },
  strip: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: 75,
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: "#FFFFFFB3",
  },
  compactBar: { width: "50%", transform: [{ scale: 0.75 }] },
  compactSlides: { width: "50%", transform: [{ scale: 0.8 }] },
  veil: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
