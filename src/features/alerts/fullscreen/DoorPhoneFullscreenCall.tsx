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
  const slides = (
    <View style={styles.slides}>
      <OpeningSlides itemId={ring.objectId} openers={OPENERS} />
    </View>
  );
  if (!isAnswered) {
    return (
      <RingingCall call={call} onAnswer={answer}>
        {slides}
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
      <View style={[styles.bar, { backgroundColor: theme.body }]}>
        <LiveBar actions={liveBarActions(ring.objectId, view)} enabled />
      </View>
      {slides}
      <View style={styles.buttons}>
        <HangUpButton onPress={end} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 24, gap: 16 },
  video: { flex: 1 },
  bar: { marginHorizontal: 12, padding: 8, borderRadius: 16 },
  slides: { marginHorizontal: 12 },
  buttons: { alignItems: "center" },
});
