import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { archiveIcons } from "@/icons";
import { space } from "@/theme";
import { IconButtonRound } from "@/ui";
import type { ArchivePlayer, PlayerState } from "./useArchivePlayer";

const STEP = 50;
const PLAY = 65;

const playButtons: Record<PlayerState, { icon: string; label: string; next: PlayerState }> = {
  playing: { icon: "video-pause", label: "PAUSE", next: "paused" },
  paused: { icon: "video-play", label: "PLAY", next: "playing" },
  ended: { icon: "video-replay", label: "REPLAY", next: "playing" },
};

interface StepButtonProps {
  direction: "newer" | "older";
  player: ArchivePlayer;
  color?: string;
  /** Keeps the button visible over a picture. */
  backgroundColor?: string;
}

/** Leads to the next newer or older capture. If there is none, the button's place stays empty. */
export function StepButton({ direction, player, color, backgroundColor }: StepButtonProps) {
  const { t } = useTranslation("doorkeeper");
  const isNewer = direction === "newer";
  const step = isNewer ? player.showNewer : player.showOlder;
  if (!step) return <View style={styles.noStep} />;
  return (
    <IconButtonRound
      iconXml={archiveIcons[isNewer ? "archive-previous" : "archive-next"]}
      iconSize={STEP}
      strokeColor={color}
      backgroundColor={backgroundColor}
      callback={step}
      accessibilityLabel={t(isNewer ? "PREVIOUS_CAPTURE" : "NEXT_CAPTURE")}
    />
  );
}

/** Steps through the archive and runs its films. */
export function ArchiveBar({ player, color }: Pick<StepButtonProps, "player" | "color">) {
  const { t } = useTranslation("doorkeeper");
  const { icon, label, next } = playButtons[player.state];
  return (
    <View style={styles.bar}>
      <StepButton direction="newer" player={player} color={color} />
      <View style={styles.middle}>
        {player.capture.vurl && (
          <IconButtonRound
            iconXml={archiveIcons[icon]}
            iconSize={PLAY}
            strokeColor={color}
            callback={() => player.setState(next)}
            accessibilityLabel={t(label)}
          />
        )}
      </View>
      <StepButton direction="older" player={player} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.xl },
  middle: { width: PLAY + 2, height: PLAY + 2 },
  noStep: { width: STEP + 2, height: STEP + 2 },
});
