import { useNavigation } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { HangUpButton } from "@/capabilities/doorCalls";
import { type Opener, RTCComponent } from "@/capabilities/doorCalls/pages";
import type { DetailsProps } from "@/device/contract";
import { useAppGlobal } from "@/shell/AppContext";
import type { Navigation } from "@/shell/navigation/routes";
import { useTurnableScreen } from "@/shell/useTurnableScreen";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { space } from "@/theme";
import { ActionArea } from "./ActionArea";
import { LatestCaptures } from "./captures/LatestCaptures";
import { IdlePicture } from "./IdlePicture";
import { IncomingCall } from "./IncomingCall";
import { LastRing } from "./LastRing";
import { LiveVideo } from "./LiveVideo";
import { useDoorPhonePage } from "./useDoorPhonePage";

const isOpener = (name: string): name is Opener => name === "GATE" || name === "STRIKE";

/** The page of a door phone, and its calls inside the app. */
export function DoorKeeperCall({ itemId, navParams, setSettings, showHeader }: DetailsProps) {
  const navigation = useNavigation<Navigation>();
  const record = useAppSelector((state) => getObjectById(state, itemId));
  const { stage, ring, call, isOffered, ...page } = useDoorPhonePage({ itemId, navParams, showHeader });
  const [isTalking, setTalking] = useState(false);
  const { setVideoFullscreen } = useAppGlobal();
  const isLive = stage === "live";
  const isLandscape = useTurnableScreen() && isLive;

  const title = record?.name;
  const actions = record?.actions;
  const openers = useMemo(() => (actions ?? []).map(({ name }) => name).filter(isOpener), [actions]);

  // Before anything is drawn: a press would otherwise open the settings with the old `openers`, and save them.
  useLayoutEffect(() => {
    setSettings?.(() => navigation.navigate("VdpSettings", { itemId, title, actions: openers }));
  }, [setSettings, navigation, itemId, title, openers]);
  useEffect(() => {
    setVideoFullscreen(isLandscape);
    return () => setVideoFullscreen(false);
  }, [isLandscape, setVideoFullscreen]);

  const isOffline = record?.connected === false;
  // A door that sends its picture isn't offline, whatever the cloud says.
  const controls = {
    itemId,
    openers,
    isOffline: isOffline && !page.isSeen,
    enabled: isOffered,
    isTalking,
    call,
  };
  return (
    <View style={styles.page}>
      {isLive && (
        <LiveVideo isFilling={isLandscape}>
          <RTCComponent
            // A later ring is another call.
            key={ring.sentTime}
            ref={call}
            itemId={itemId}
            // Whoever answers a ring is heard at once. Whoever only looks is heard while holding the button.
            isTalking={ring.ring}
            intervalImage={ring.image ? { uri: ring.image } : undefined}
            callback={page.onOffer}
            onPicture={page.onPicture}
            onTalking={setTalking}
            onEnded={page.onEnded}
          />
        </LiveVideo>
      )}
      {!isLive && <IdlePicture isOffline={isOffline} onLook={page.start} />}
      <ActionArea {...controls} isCompact={isLandscape} />
      {isLive && (
        <View style={isLandscape ? styles.cornerButton : styles.hangUp}>
          <HangUpButton isHighlighted onPress={page.hangUp} />
        </View>
      )}
      {stage === "idle" && <LatestCaptures itemId={itemId} />}
      {stage === "incoming" && (
        <IncomingCall name={title} image={ring.image} onAnswer={page.start} onHangUp={page.hangUp} />
      )}
      {stage === "past" && <LastRing time={Number(ring.sentTime)} onClose={page.closeNotice} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hangUp: { alignItems: "center", padding: space.l },
  cornerButton: { position: "absolute", right: 16, bottom: 91 },
});
