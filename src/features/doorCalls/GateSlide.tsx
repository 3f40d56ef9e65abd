import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { pictograms } from "@/icons";
import { CustomUnlock } from "@/ui";

interface GateSlideProps {
  /** Record type of the gate. */
  gateType?: string;
  /** Resolves with false when the gate didn't take the action. */
  onAction?: (actionName: string) => unknown;
}

const openingStops = [{ icon: pictograms.lock }, { icon: pictograms.unlock }];

/** The gate motors' own slide: half open for people, closed, open for cars. */
const motorActions = ["HALF-OPEN", "CLOSE", "OPEN"];

/** The gate that is linked to a door bell. Any but a gate motor can only be opened, by the whole way. */
export function GateSlide({ gateType, onAction }: GateSlideProps) {
  const { t } = useTranslation("doorCalls");
  const common = { uniqueToggleAction: pictograms.door, accessibilityLabel: t("OPEN_GATE") };
  if (gateType === "Borvane") {
    return (
      <View style={{ width: "75%", height: 86 }}>
        <CustomUnlock {...common} callback={(stop) => onAction?.(motorActions[stop] as string)} />
      </View>
    );
  }
  return (
    <View style={{ width: "50%", height: 86 }}>
      <CustomUnlock
        {...common}
        actions={openingStops}
        initPositions={{ closed: 0, open: 1, default: 0 }}
        autoRewind={0.5}
        callback={(stop) => (stop === 1 ? onAction?.("OPEN") : undefined)}
      />
    </View>
  );
}
