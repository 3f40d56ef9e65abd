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
  /** A gate that was out of reach can still be tried over the locked screen. */
  connected?: boolean;
  statuses: StatusDictionary;
}

/** Stands where the gate does. A tap and a slide that is given up move nothing: somebody may be in its way. */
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
      // A gate that was stopped on its way, or doesn't know where it is, can be opened from the middle.
      status={isAtNoStop ? "closed" : status}
      commands_history={String(statuses.__json_commands_history)}
      callback={(stop, isChosen) => isChosen && give(stop)}
    />
  );
}

/** The gate that is linked to a door bell. Any but a gate motor can only be opened, by the whole way. */
export function GateSlide({ gateId }: { gateId: RecordId }) {
  const { t } = useTranslation("doorCalls");
  const gate = useAppSelector((state) => getObjectById(state, gateId));
  // It was deleted, or the app has only just been started for the call.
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
