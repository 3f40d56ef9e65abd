import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { readBell, useBellPicture } from "@/features/doorBell/pages";
import { executeActionGeneric, getIceInfos } from "@/features/doorCalls";
import { CallControlBar, type CallViewHandle, RTCComponent } from "@/features/doorCalls/pages";
import { defaultDoorBellPhoto } from "@/icons";
import { RingingCall } from "./RingingCall";
import { type IncomingCall, useLoadedRecord } from "./useIncomingCall";

/** A door bell that rings over the whole screen: both sides see each other, and its gate can be opened. */
export function DoorBellFullscreenCall({ call }: { call: IncomingCall }) {
  const { ring, door, isAnswered, answer, end, leaveQuietly } = call;
  const view = useRef<CallViewHandle>(null);
  const [isLocalShown, setLocalShown] = useState(true);
  const [isLoud, setLoud] = useState(true);
  const { gateId, gatePresent } = readBell(door);
  const gate = useLoadedRecord(gatePresent ? gateId : undefined);
  const { image, getImage } = useBellPicture(ring.objectId ?? "");
  const hasPicture = Boolean(ring.picture);
  const picture = ring.picture ? { uri: ring.picture } : (image ?? defaultDoorBellPhoto);
  useEffect(() => {
    if (!hasPicture) getImage();
  }, [hasPicture, getImage]);

  if (!isAnswered || ring.objectId === undefined) {
    return <RingingCall call={call} picture={picture} onAnswer={answer} />;
  }
  return (
    <View style={styles.page}>
      <View style={styles.video}>
        <RTCComponent
          ref={view}
          itemId={ring.objectId}
          isQrCode
          iceInfos={getIceInfos(ring)}
          intervalImage={picture}
          localVideoBottomMargin={80}
          onEnded={(how) => {
            if (how === "by-door") leaveQuietly();
          }}
        />
      </View>
      <CallControlBar
        endCall={end}
        localShown={isLocalShown}
        displayLocal={() => {
          setLocalShown(!isLocalShown);
          view.current?.toggleLocalStream();
        }}
        loudSpeakerOpen={isLoud}
        toggleLoudSpeaker={() => {
          setLoud(!isLoud);
          view.current?.toggleLoudSpeakers();
        }}
        gateDatas={{ connected: gatePresent, gateType: gate?.typeName }}
        callback={(actionName) => executeActionGeneric(gateId, actionName)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, video: { flex: 1 } });
