import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { driveGate } from "@/device/gates/driveGate";
import { useGateOrder } from "@/device/gates/useGateOrder";
import { pictograms } from "@/icons";
import type { RecordId, StatusDictionary } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { CustomUnlock, statusText } from "@/ui";
import { OpeningSlide } from "./OpeningSlide";
import { isInReach, openForVisitor } from "./openForVisitor";

const openingStops = [{ icon: pictograms.lock }, { icon: pictograms.unlock }] as const;

interface MotorSlideProps {
  gateId: RecordId;
  /** False for a gate that was last heard of as out of reach: it is asked again before an order. */
  connected?: boolean;
  statuses: StatusDictionary;
}

/** The thumb shows where the gate stands. A tap or an abandoned slide moves nothing: somebody may be in the way. */
function MotorSlide({ gateId, connected, statuses }: MotorSlideProps) {
  const { t } = useTranslation();
  const status = String((connected !== false && statuses.status) || "unknown");
  const { give } = useGateOrder(
    status,
    async (order) => (connected !== false || (await isInReach(gateId))) && driveGate(gateId, order),
  );
  const isAtNoStop = /^(middle|unknown)/.test(status);
  const { key, percent } = statusText(status);
  const stopTexts = ["STOP_HALF_OPEN", isAtNoStop ? key : "STOP_CLOSED", "STOP_OPEN"];
  return (
    <CustomUnlock
      uniqueToggleAction={pictograms.door}
      accessibilityLabel={t("doorCalls:OPEN_GATE")}
      stopNames={stopTexts.map((text) => t(text, { percent }))}
      // If the gate was stopped on its way, or doesn't know where it is, the thumb waits where a closed gate's does.
      status={isAtNoStop ? "closed" : status}
      commands_history={String(statuses.__json_commands_history)}
      callback={(stop, isChosen) => isChosen && give(stop)}
    />
  );
}

/** Drives the gate that is linked to a door bell. Gates without a motor kit can only be opened, all the way. */
export function GateSlide({ gateId }: { gateId: RecordId }) {
  const { t } = useTranslation("doorCalls");
  const gate = useAppSelector((state) => getObjectById(state, gateId));
  // The gate was deleted, or isn't loaded yet because the app has just been started for the call.
  if (!gate) return null;
  const isMotor = gate.typeName === "Borvane";
  return (
    <View style={{ width: isMotor ? "75%" : "50%", height: 86 }}>
      {isMotor ? (
        <MotorSlide gateId={gateId} connected={gate.connected} statuses={gate.statusDictionary} />
      ) : (
        <OpeningSlide
          icon={pictograms.door}
          stops={openingStops}
          accessibilityLabel={t("OPEN_GATE")}
          onOpen={() => openForVisitor(gateId)}
        />
      )}
    </View>
  );
}
