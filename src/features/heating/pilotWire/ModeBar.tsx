import { useTranslation } from "react-i18next";
import { Pressable, StyleSheet, View } from "react-native";
import { modeOf } from "./modes";
import { WirePilotIcon } from "./WirePilotIcon";

/** From the coldest to the warmest. */
const choices = ["frost-free", "eco", "comfort-1", "comfort-2", "comfort"];

interface ModeBarProps {
  mode?: string;
  onChoose: (mode: string) => void;
}

export function ModeBar({ mode, onChoose }: ModeBarProps) {
  const { t } = useTranslation("statuses");
  return (
    <View style={styles.bar} role="radiogroup">
      {choices.map((choice) => {
        const isChosen = choice === mode;
        return (
          <Pressable
            key={choice}
            onPress={() => onChoose(choice)}
            role="radio"
            aria-checked={isChosen}
            accessibilityLabel={t(choice)}
            style={[styles.button, isChosen && [styles.chosen, { backgroundColor: modeOf(choice)?.color }]]}
          >
            <WirePilotIcon status={choice} color={isChosen ? "white" : "#757575"} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignSelf: "stretch", borderRadius: 16, backgroundColor: "#f2f2f2" },
  button: { flex: 1, height: 56, alignItems: "center", justifyContent: "center", borderRadius: 16 },
  chosen: { borderWidth: 4, borderColor: "white" },
});
