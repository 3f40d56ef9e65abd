import { StyleSheet, View } from "react-native";
import { Text } from "@/theme";
import { PressArea } from "@/ui";
import { ArchiveBar, StepButton } from "./ArchiveBar";
import type { ArchivePlayer } from "./useArchivePlayer";

const SHADE = "#00000073";

interface FullScreenControlsProps {
  player: ArchivePlayer;
  /** When the capture was taken. */
  date: string;
}

/** Lies over the capture that fills the window. A film shows its controls only while it stands. */
export function FullScreenControls({ player, date }: FullScreenControlsProps) {
  if (player.capture.vurl) {
    if (player.state === "playing") {
      return <PressArea style={StyleSheet.absoluteFill} onPress={() => player.setState("paused")} />;
    }
    return (
      <View style={styles.veil}>
        <ArchiveBar player={player} color="white" />
      </View>
    );
  }
  return (
    <>
      <View style={styles.sides}>
        <StepButton direction="newer" player={player} color="white" backgroundColor={SHADE} />
        <StepButton direction="older" player={player} color="white" backgroundColor={SHADE} />
      </View>
      <View style={styles.date}>
        <Text style={styles.dateText}>{date}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, justifyContent: "center", backgroundColor: "#00000099" },
  sides: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    pointerEvents: "box-none",
  },
  date: { position: "absolute", left: 0, right: 0, bottom: 40, padding: 8, backgroundColor: SHADE },
  dateText: { color: "white", fontSize: 16, textAlign: "center" },
});
