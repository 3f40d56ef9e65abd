import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { DetailsHeader } from "@/device/page/DetailsHeader";
import { archiveIcons, SvgDrawing } from "@/icons";
import { orientation } from "@/platform/orientation";
import { shareFile } from "@/platform/sharing";
import { showToast } from "@/platform/toasts";
import type { RouteOf } from "@/shell/navigation/routes";
import { useTurnableScreen } from "@/shell/useTurnableScreen";
import { colors, space, useTheme } from "@/theme";
import { type ExtraButton, ExtraButtons, P, Page } from "@/ui";
import type { ArchiveCapture } from "../captures/archive";
import { getTitleDate } from "../captures/getTitleDate";
import { ArchiveBar } from "./ArchiveBar";
import { CaptureView } from "./CaptureView";
import { FullScreenControls } from "./FullScreenControls";
import { useArchivePlayer } from "./useArchivePlayer";

/** A capture fills the window while the phone is held sideways. On an upright phone, the button turns the window. */
function useFullScreen() {
  const isLandscape = useTurnableScreen();
  const [isFull, setFull] = useState(isLandscape);
  useEffect(() => setFull(isLandscape), [isLandscape]);
  const toggle = () => {
    if (isFull) orientation.unlock();
    else orientation.lock("landscape");
    setFull(!isFull);
  };
  return { isFull, toggle };
}

/** Shows one capture, from which the user steps through all of the archive. */
export function VdpArchivePlayerScreen() {
  const { t } = useTranslation("doorkeeper");
  const { theme } = useTheme();
  const { itemId, archiveDatas, captures = [archiveDatas] } = useRoute<RouteOf<"VdpArchivePlayer">>().params;
  const navigation = useNavigation();
  const player = useArchivePlayer(itemId, archiveDatas, captures);
  const { isFull, toggle } = useFullScreen();
  const [isSharing, setSharing] = useState(false);
  const { capture } = player;
  const date = getTitleDate(capture.date, "HH:mm:ss");

  const share = async () => {
    if (isSharing) return;
    setSharing(true);
    const hand = ({ url, filename, contentType }: ArchiveCapture) =>
      shareFile(
        { address: url, name: filename, type: contentType, subject: "Share Link" },
        navigation.isFocused,
      );
    await hand(capture)
      .catch(async () => hand(await player.renew()))
      .catch(() => showToast(t("CAPTURE_NOT_LOADED")));
    setSharing(false);
  };

  const color = isFull ? colors.white : theme.onBody;
  const button = (icon: string, label: string, action: () => void): ExtraButton => ({
    svgr: (
      <SvgDrawing document={archiveIcons[icon]} width={32} height={32} viewBox="0 0 48 48" fill={color} />
    ),
    accessibilityLabel: t(label),
    action,
  });
  const buttons = [
    isFull
      ? button("video-fullscreen-off", "LEAVE_FULL_SCREEN", toggle)
      : button("video-fullscreen", "FULL_SCREEN", toggle),
    button("archive-download", "SHARE", share),
  ];

  // The film keeps its place among the components when the screen turns: it would otherwise begin anew.
  return (
    <Page
      isWide={isFull}
      edges={isFull ? ["left", "right"] : undefined}
      style={{ backgroundColor: isFull ? colors.black : theme.alt_bgcolor }}
    >
      {!isFull && <DetailsHeader extraButtons={buttons} />}
      <ScrollView scrollEnabled={!isFull} contentContainerStyle={isFull ? styles.page : styles.column}>
        <View style={isFull ? styles.page : styles.box}>
          <CaptureView key={capture.id} player={player} />
          {isFull && (
            <>
              <FullScreenControls player={player} date={date} />
              <View style={styles.corner}>
                <ExtraButtons options={buttons} color={colors.white} />
              </View>
            </>
          )}
        </View>
        {!isFull && (
          <>
            <P centered color={theme.onBody}>
              {date}
            </P>
            <ArchiveBar player={player} color={theme.onBody} />
          </>
        )}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  corner: {
    position: "absolute",
    top: 16,
    right: 16,
    paddingHorizontal: space.s,
    paddingVertical: space.s,
    borderRadius: 24,
    backgroundColor: colors.shadeLight,
  },
  column: { paddingBottom: space.xl, gap: 20 },
  box: { width: "100%", aspectRatio: 16 / 9, overflow: "hidden", backgroundColor: colors.black },
});
