import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Image, StyleSheet, View } from "react-native";
import { Film } from "@/platform/video";
import { colors } from "@/theme";
import { TryAgain } from "@/ui";
import type { ArchiveCapture } from "../captures/archive";
import type { ArchivePlayer } from "./useArchivePlayer";

interface CaptureViewProps extends Pick<ArchivePlayer, "state" | "setState"> {
  capture: ArchiveCapture;
}

/** One picture or film, filling its parent view. Another capture needs another `key`. */
export function CaptureView({ capture, state, setState }: CaptureViewProps) {
  const { t } = useTranslation("doorkeeper");
  const [isFailed, setFailed] = useState(false);
  // The film pauses while another page, such as a call, lies over this one.
  const isInFront = useIsFocused();
  const fail = () => setFailed(true);
  if (isFailed) {
    return (
      <View style={styles.failed}>
        <TryAgain text={t("CAPTURE_NOT_LOADED")} color={colors.white} onPress={() => setFailed(false)} />
      </View>
    );
  }
  if (!capture.vurl) {
    // Not cropped, because the door phone writes the time at the picture's edge.
    return <Image source={capture.thumb} resizeMode="contain" onError={fail} style={styles.picture} />;
  }
  return (
    <Film
      address={capture.vurl}
      isPlaying={state === "playing" && isInFront}
      onEnd={() => setState("ended")}
      onFail={fail}
    />
  );
}

const styles = StyleSheet.create({
  failed: { ...StyleSheet.absoluteFill, justifyContent: "center" },
  picture: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
});
