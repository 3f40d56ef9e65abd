import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { type CallMessage, callPayloadOf, getIceInfos } from "@/features/doorCalls";
import { CallControlBar, type CallEnd, type CallViewHandle, RTCComponent } from "@/features/doorCalls/pages";
import { copyText } from "@/platform/clipboard";
import { showToast } from "@/platform/toasts";
import { useUser } from "@/shell/UserContext";
import type { QrObject } from "../useQrObject";

interface QrCallViewProps {
  bell: QrObject;
  message?: CallMessage;
  onEnd: () => void;
  onEnded: (how: CallEnd) => void;
}

/** A call with a visitor: both see each other, and the gate can be opened. */
export function QrCallView({ bell, message, onEnd, onEnded }: QrCallViewProps) {
  const { isTester } = useUser();
  const call = useRef<CallViewHandle>(null);
  const [localShown, setLocalShown] = useState(true);
  const [loudSpeakerOpen, setLoudSpeakerOpen] = useState(true);
  const { itemId, image, gatePresent, gateConnected, gateType, actionGate } = bell;

  const debugTap = async () => {
    const stats = await call.current?.getStats();
    if (await copyText(JSON.stringify(stats))) showToast("copied to ClipBoard", { position: "top" });
  };
  return (
    <View style={styles.page}>
      <RTCComponent
        ref={call}
        itemId={itemId}
        isQrCode
        iceInfos={getIceInfos(callPayloadOf(message))}
        message={message}
        intervalImage={image}
        localVideoBottomMargin={80}
        onEnded={onEnded}
      />
      <View style={styles.bar}>
        <CallControlBar
          endCall={onEnd}
          localShown={localShown}
          displayLocal={() => {
            setLocalShown(!localShown);
            call.current?.toggleLocalStream();
          }}
          loudSpeakerOpen={loudSpeakerOpen}
          toggleLoudSpeaker={() => {
            setLoudSpeakerOpen(!loudSpeakerOpen);
            call.current?.toggleLoudSpeakers();
          }}
          gateDatas={{ gateType, connected: gatePresent && gateConnected === true }}
          callback={actionGate}
          debugAction={isTester ? debugTap : undefined}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "black" },
  bar: { position: "absolute", left: 0, right: 0, bottom: 0 },
});
