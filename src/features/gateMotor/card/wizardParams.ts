import {
  ANY_GATE_KIT,
  boardAddressOf,
  hasNeverLearnt,
  installedModel,
  isAutomaticName,
  isSeenLearnt,
} from "@/capabilities/boards";
import type { RecordId, StatusDictionary, StoredObject } from "@/records/types";
import type { RouteName } from "@/shell/navigation/routes";
import { boardModelOf, hasJacks } from "../motorConfig";

interface GateRecord {
  itemId: RecordId;
  record?: StoredObject & { macAddress?: string };
  statuses?: StatusDictionary;
}

/**
 * The step at which a gate's installation was broken off. If the user has named the gate, only its Wi-Fi is missing.
 */
function findStep({ itemId, record, statuses = {} }: GateRecord): RouteName {
  // Without an address, only a search finds the board.
  if (!record?.bluetoothMac && !boardAddressOf(statuses)) return "AddMotorStarter";
  if (hasNeverLearnt(statuses) && !isSeenLearnt(itemId)) return "AddMotorTest";
  return isAutomaticName(record?.name ?? "") ? "AddMotorAutoClose" : "MotorWifiSetUp";
}

/**
 * The problem that the customer service helps with while it has access. A gate with jacks needs its mechanical stops
 * before it learns its way.
 */
export function problemOf(gate: GateRecord) {
  const step = findStep(gate);
  // The step after the search asks for the problem.
  if (step === "AddMotorStarter") return false;
  return step === "AddMotorTest" && hasJacks(boardModelOf(gate.statuses)) ? "cylinder" : "not cylinder";
}

/** The params that open the installation at the step where it was broken off. */
export function installationParams({ itemId, record, statuses = {} }: GateRecord) {
  return {
    itemId,
    typeName: "BorvaneToConnect",
    screen: findStep({ itemId, record, statuses }),
    params: {
      name: record?.name || null,
      id: itemId,
      macAddress: record?.macAddress || null,
      bluetoothMac: record?.bluetoothMac || statuses.__user_android_peripheralId || statuses.bluetooth_mac,
      deviceRef: ANY_GATE_KIT,
      deviceName: statuses.deviceName || installedModel(statuses),
      isWizard: false,
      unconnectedBleDevice: true,
      mandatory: true,
    },
  };
}

/** The params that open the motor's settings on the page that learns the gate's stops again. */
export function autoLearnParams({ itemId, record, statuses = {} }: GateRecord) {
  return {
    itemId,
    typeName: "Borvane",
    screen: "MotorAutoLearnCheckSolo" as const,
    params: {
      name: record?.name || null,
      id: itemId,
      itemId,
      macAddress: statuses.board_mac || record?.macAddress || null,
      bluetoothMac: statuses.bluetooth_mac || record?.bluetoothMac || null,
      next: "Accueil",
    },
  };
}

export const errorPageParams = (itemId: RecordId) => ({
  screen: "MotorError",
  typeName: "BorvaneError",
  params: { errorId: 23, itemId },
});
