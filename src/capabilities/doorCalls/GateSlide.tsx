import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { pictograms } from "@/icons";
import { CustomUnlock } from "@/ui";
import { OpeningSlide } from "./OpeningSlide";

interface GateSlideProps {
  /** Record type of the gate. */
  gateType?: string;
  /** Resolves with false when the gate didn't take the action. */
  onAction?: (actionName: string) => unknown;
}

const openingStops = [{ icon: pictograms.lock }, { icon: pictograms.unlock }] as const;

/** What a gate motor does at each stop: half open for people, closed, open for cars. */
const motorActions = ["HALF-OPEN", "CLOSE", "OPEN"];

/** The gate that is linked to a door bell. Any but a gate motor can only be opened, by the whole way. */
export function GateSlide({ gateType, onAction }: GateSlideProps) {
  const { t } = useTranslation("doorCalls");
  const isMotor = gateType === "Borvane";
  return (
    <View style={{ width: isMotor ? "75%" : "50%", height: 86 }}>
      {isMotor ? (
        <CustomUnlock
          uniqueToggleAction={pictograms.door}
          accessibilityLabel={t("OPEN_GATE")}
          callback={(stop) => onAction?.(motorActions[stop] as string)}
        />
      ) : (
        <OpeningSlide
          icon={pictograms.door}
          stops={openingStops}
          accessibilityLabel={t("OPEN_GATE")}
          onOpen={() => onAction?.("OPEN")}
        />
      )}
    </View>
  );
}
