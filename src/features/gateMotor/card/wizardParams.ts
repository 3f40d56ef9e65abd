import { ANY_GATE_KIT, boardAddressOf, hasNeverLearnt, installedModel } from "@/capabilities/boards";
import type { RecordId, StatusDictionary, StoredObject } from "@/records/types";

interface GateRecord {
  itemId: RecordId;
  record?: StoredObject & { macAddress?: string };
  statuses?: StatusDictionary;
}

/**
 * Opens the installation wizard on the step that gives the board the home's Wi-Fi; before that, a gate has its motors
 * tested and learns its way. Where the record lacks what finds its board, the installation was broken off early, and
 * begins with the search.
 */
export function installationParams({ itemId, record, statuses = {} }: GateRecord) {
  const isFindable = Boolean(record?.bluetoothMac || boardAddressOf(statuses));
  const step = hasNeverLearnt(statuses) ? ("AddMotorTest" as const) : ("MotorWifiSetUp" as const);
  return {
    itemId,
    typeName: "BorvaneToConnect",
    screen: isFindable ? step : ("AddMotorStarter" as const),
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

/** Opens the motor's settings on the page that learns the gate's stops again. */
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
