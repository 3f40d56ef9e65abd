import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import type { AnyId } from "@/records/types";
import { CustomUnlock } from "@/ui";
import { openDoor, openGate } from "./commands";

/** What a door phone can open, named as its actions. */
export type Opener = "GATE" | "STRIKE";

interface OpeningSlidesProps {
  /** The door phone. */
  itemId: AnyId;
  openers: readonly Opener[];
  enabled?: boolean;
}

const stops = [{ icon: pictograms.user }, { icon: pictograms.lock }];
const positions = { closed: 0, open: 1, default: 0 };
const OPEN = 1;

const slides = [
  { opener: "GATE", label: "OPEN_GATE", icon: pictograms.gate, run: openGate },
  { opener: "STRIKE", label: "OPEN_DOOR", icon: pictograms.door, run: openDoor },
] as const;

/** The gate and the door beside a door phone. They open at the open end only: a touch in passing does nothing. */
export function OpeningSlides({ itemId, openers, enabled = true }: OpeningSlidesProps) {
  const { t } = useTranslation("doorCalls");
  return (
    <View style={styles.row}>
      {slides
        .filter(({ opener }) => openers.includes(opener))
        .map(({ opener, label, icon, run }) => (
          <View key={opener} style={styles.slide}>
            <CustomUnlock
              actions={stops}
              initPositions={positions}
              autoRewind={0.5}
              enabled={enabled}
              uniqueToggleAction={icon}
              accessibilityLabel={t(label)}
              callback={(stop) => (enabled && stop === OPEN ? run(itemId) : undefined)}
            />
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  slide: { width: "50%", height: 86 },
});
