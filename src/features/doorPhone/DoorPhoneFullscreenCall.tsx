import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { HangUpButton, type IncomingCall } from "@/capabilities/doorCalls";
import {
  CallFrame,
  type CallViewHandle,
  LiveBar,
  liveBarActions,
  OpeningSlides,
  RingingCall,
  RTCComponent,
} from "@/capabilities/doorCalls/pages";
import { space, useTheme } from "@/theme";

const OPENERS = ["GATE", "STRIKE"] as const;

/** A video door phone that rings over the whole screen. The door can be opened without answering. */
export function DoorPhoneFullscreenCall({ call }: { call: IncomingCall }) {
  const { ring, isAnswered, answer, end, onEnded } = call;
  const { theme } = useTheme();
  const view = useRef<CallViewHandle>(null);
  const [isTalking, setTalking] = useState(false);
  if (ring.objectId === undefined) return null;
  const controls = (
    <>
      <View style={[styles.bar, { backgroundColor: theme.body }]}>
        <LiveBar actions={liveBarActions(ring.objectId, view)} enabled={isAnswered} isTalking={isTalking} />
      </View>
      <OpeningSlides itemId={ring.objectId} openers={OPENERS} />
    </>
  );
  if (!isAnswered) {
    return (
      <RingingCall call={call} onAnswer={answer}>
        {controls}
      </RingingCall>
    );
  }
  const callControls = (
    <>
      {controls}
      <View style={styles.hangUp}>
        <HangUpButton onPress={end} />
      </View>
    </>
  );
  return (
    <CallFrame controls={callControls}>
      <RTCComponent
        ref={view}
        itemId={ring.objectId}
        isTalking
        intervalImage={ring.picture ? { uri: ring.picture } : undefined}
        onTalking={setTalking}
        onEnded={onEnded}
      />
    </CallFrame>
  );
}

const styles = StyleSheet.create({
  bar: { padding: space.s, borderRadius: 16 },
  hangUp: { alignItems: "center" },
});
