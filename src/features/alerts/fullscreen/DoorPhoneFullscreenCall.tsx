import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { HangUpButton } from "@/features/doorCalls";
import {
  type CallViewHandle,
  LiveBar,
  liveBarActions,
  OpeningSlides,
  RTCComponent,
} from "@/features/doorCalls/pages";
import { useTheme } from "@/theme";
import { RingingCall } from "./RingingCall";
import type { IncomingCall } from "./useIncomingCall";

const OPENERS = ["GATE", "STRIKE"] as const;

/** A video door phone that rings over the whole screen. It can be opened without being answered. */
export function DoorPhoneFullscreenCall({ call }: { call: IncomingCall }) {
  const { ring, isAnswered, answer, end, leaveQuietly } = call;
  const { theme } = useTheme();
  const view = useRef<CallViewHandle>(null);
  if (ring.objectId === undefined) return null;
  const controls = (
    <View style={styles.controls}>
      <View style={[styles.bar, { backgroundColor: theme.body }]}>
        <LiveBar actions={liveBarActions(ring.objectId, view)} enabled={isAnswered} />
      </View>
      <OpeningSlides itemId={ring.objectId} openers={OPENERS} />
    </View>
  );
  if (!isAnswered) {
    return (
      <RingingCall call={call} onAnswer={answer}>
        {controls}
      </RingingCall>
    );
  }
  return (
    <View style={styles.page}>
      <View style={styles.video}>
        <RTCComponent
          ref={view}
          itemId={ring.objectId}
          onEnded={(how) => {
            if (how === "by-door") leaveQuietly();
          }}
        />
      </View>
      {controls}
      <View style={styles.buttons}>
        <HangUpButton onPress={end} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 24, gap: 16 },
  video: { flex: 1 },
  controls: { marginHorizontal: 12, gap: 16 },
  bar: { padding: 8, borderRadius: 16 },
  buttons: { alignItems: "center" },
});
