import { useEffect } from "react";
import { type BleWizard, orbelleBoardConfig, useMotorObject } from "@/capabilities/boards/pages";
import type { RecordId } from "@/records/types";

const gateSettings = ["GATE_AUTOCLOSE_DELAY", "GATE_TIME_OPENING", "GATE_MODE", "GATE_TYPE"] as const;

/** A home gateway, with the settings of its gate once its board is connected. */
export function useOrbelleObject(itemId: RecordId | undefined, uBle: BleWizard) {
  const gateway = useMotorObject(itemId, uBle, gateSettings);
  const { setBoardConfig } = gateway;
  useEffect(() => setBoardConfig(orbelleBoardConfig.settings), [setBoardConfig]);
  return gateway;
}
