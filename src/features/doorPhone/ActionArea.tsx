import type { RefObject } from "react";
import { StyleSheet, View } from "react-native";
import {
  type CallViewHandle,
  LiveBar,
  liveBarActions,
  type Opener,
  OpeningSlides,
} from "@/capabilities/doorCalls/pages";
import type { RecordId } from "@/records/types";
import { colors, space, useTheme } from "@/theme";

interface ActionAreaProps {
  itemId: RecordId;
  /** What the door phone opens. */
  openers: readonly Opener[];
  isOffline: boolean;
  enabled: boolean;
  isTalking: boolean;
  call: RefObject<CallViewHandle | null>;
  /** A low strip over the picture, while the phone is held sideways. */
  isCompact?: boolean;
}

/** What can be done at the door: talk, record, open. */
export function ActionArea({
  itemId,
  openers,
  isOffline,
  enabled,
  isTalking,
  call,
  isCompact = false,
}: ActionAreaProps) {
  const { theme } = useTheme();
  const veil = theme["card--color--deactivated-overlay"];
  return (
    <View style={isCompact ? styles.strip : styles.area}>
      <View style={isCompact && styles.compactBar}>
        <LiveBar actions={liveBarActions(itemId, call)} enabled={enabled} isTalking={isTalking} />
      </View>
      <View style={isCompact && styles.compactSlides}>
        <OpeningSlides itemId={itemId} openers={openers} enabled={!isOffline} />
      </View>
      {isOffline && <View style={[styles.veil, { backgroundColor: veil }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { padding: space.l, gap: space.m },
  strip: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: 75,
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: colors.mist,
  },
  compactBar: { width: "50%", transform: [{ scale: 0.75 }] },
  compactSlides: { width: "50%", transform: [{ scale: 0.8 }] },
  veil: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
