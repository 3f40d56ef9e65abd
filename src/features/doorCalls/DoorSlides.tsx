import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import type { AnyId } from "@/records/types";
import { openDoor, openGate } from "./commands";
import { OpeningSlide } from "./OpeningSlide";

/** The actions with which a door phone opens something. */
export type Opener = "GATE" | "STRIKE";

interface DoorSlidesProps {
  itemId: AnyId;
  openers: readonly string[];
  enabled?: boolean;
}

/** The slides of what a door phone opens, the gate first. */
export function DoorSlides({ itemId, openers, enabled }: DoorSlidesProps) {
  const { t } = useTranslation("doorCalls");
  return (
    <View style={styles.row}>
      {openers.includes("GATE") && (
        <View style={styles.slide}>
          <OpeningSlide
            icon={pictograms.gate}
            enabled={enabled}
            accessibilityLabel={t("OPEN_GATE")}
            onOpen={() => openGate(itemId)}
          />
        </View>
      )}
      {openers.includes("STRIKE") && (
        <View style={styles.slide}>
          <OpeningSlide
            icon={pictograms.door}
            enabled={enabled}
            accessibilityLabel={t("OPEN_DOOR")}
            onOpen={() => openDoor(itemId)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", alignSelf: "stretch" },
  slide: { width: "50%", height: 80, paddingHorizontal: 8 },
});
