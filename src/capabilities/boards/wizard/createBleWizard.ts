import { findEntry } from "@/config/findEntry";
import { bluetoothPairing } from "@/config/products/pairing";
import type { BluetoothEvents } from "@/platform/bluetooth/types";
import { phoneOS } from "@/platform/phoneOS";
import type { RecordId } from "@/records/types";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { AppStore } from "@/store/types";
import { BoardLink } from "../link/BoardLink";
import { disableWifi, getNetworks } from "../link/boardNetworks";
import { isReadable, recomposeName } from "../link/boardText";
import type { BoardPeripheral } from "../link/boardTypes";
import { identifierOnIos, readAddress } from "../link/iosIdentity";
import type { GateMotion } from "../motion/GateMotion";
import { WizardGate } from "../motion/WizardGate";
import { isAutomaticName } from "../record/automaticName";
import { boardAddressOf } from "../record/boardAddress";
import { ANY_GATE_KIT, installedModel } from "../record/boardModel";
import { createOnServer } from "../record/createOnServer";
import { isBrokenOff } from "../record/onboardingStatuses";
import type { SettingName } from "../tables/devicesConfig";
import type { BleWizard, ConnectingInfos } from "./BleWizardContext";
import { BoardSearch, type PairedDevice, passOver } from "./BoardSearch";

/** What screens draw from; the rest of the context are operations, which stay the same. */
type WizardState = Pick<
  BleWizard,
  | "isConnected"
  | "scanResult"
  | "foundDevice"
  | "givenName"
  | "resumeItemId"
  | "devicesAlreadyHere"
  | "isOneElsewhere"
  | "currentPeripheral"
  | "deviceModel"
  | "deviceBoardModel"
  | "connectingInfos"
>;

type Operations = Omit<BleWizard, keyof WizardState | "checkDeviceBlueTooth" | "enabledDeviceBluetooth">;

interface Surroundings {
  motion: GateMotion;
  store: AppStore;
  /** A board that was wanted can't be reached. */
  onUnreachable(): void;
}

const firstState: WizardState = {
  isConnected: false,
  scanResult: null,
  foundDevice: null,
  givenName: null,
  resumeItemId: null,
  devicesAlreadyHere: [],
  isOneElsewhere: false,
  currentPeripheral: undefined,
  deviceModel: undefined,
  deviceBoardModel: "AAA",
  connectingInfos: undefined,
};

/** One search, one link and one memory for all screens of a wizard. */
export function createBleWizard({ motion, store, onUnreachable }: Surroundings) {
  const { central } = motion;
  let state = firstState;
  const observers = new Set<() => void>();
  /** The records that this wizard has made, by their boards. */
  const made = new Map<string, RecordId>();
  const subscriptions = new Set<() => void>();

  function change(changes: Partial<WizardState>) {
    state = { ...state, ...changes };
    for (const observer of observers) observer();
  }

  const link = new BoardLink({
    central,
    identify: async (board) => (phoneOS() === "ios" ? identifierOnIos(central, board) : board.id),
    onConnected: (isConnected) => change({ isConnected, deviceModel: link.model }),
    onUnreachable,
  });

  const gate = new WizardGate(link, motion);

  const search = new BoardSearch({
    central,
    pairedDevices(typeName) {
      // A gate that was never online has a type of its own.
      const ids = getObjectsByTypeName(store.getState(), `${typeName},${typeName}ToConnect`);
      return ids.flatMap((id): PairedDevice[] => {
        const record = getObjectById(store.getState(), id);
        // One whose installation is under way, or was broken off, is there to be found again.
        const isInHand = [...made.values()].includes(id);
        return record && !isInHand && !isBrokenOff(record)
          ? [{ id, name: record.name, address: boardAddressOf(record.statusDictionary) }]
          : [];
      });
    },
    addressOf: async (peripheral) =>
      phoneOS() === "ios" ? readAddress(central, peripheral) : peripheral.id.toUpperCase(),
    onAlreadyHere: (devices) => change({ devicesAlreadyHere: devices.map(({ id, name }) => ({ id, name })) }),
    onFound(peripheral, foundDevice) {
      setCurrentPeripheral(peripheral);
      // A board that a search finds has no record yet, nor a name. The one before it may have.
      change({ foundDevice, scanResult: true, resumeItemId: null, givenName: null });
    },
    onNothingFound: (isOneElsewhere) => change({ scanResult: false, isOneElsewhere }),
  });

  function setCurrentPeripheral(board: BoardPeripheral | undefined) {
    link.setBoard(board);
    change({ currentPeripheral: board, deviceModel: link.model });
  }

  /** As if a search had found its board. */
  function resume(id: RecordId) {
    const { name: called = "", statusDictionary = {} } = getObjectById(store.getState(), id) ?? {};
    const address = boardAddressOf(statusDictionary);
    if (!address) return;
    const name = installedModel(statusDictionary) ?? ANY_GATE_KIT;
    setCurrentPeripheral({ id: address, name });
    change({
      foundDevice: findEntry(bluetoothPairing, name) ?? null,
      givenName: isAutomaticName(called) ? null : called || null,
      resumeItemId: id,
    });
  }

  const addListener: Operations["addListener"] = (listener, event) => {
    const name = event ?? "adapterState";
    const end = central.subscribe(name, listener as (detail: BluetoothEvents[typeof name]) => void);
    subscriptions.add(end);
    return () => {
      subscriptions.delete(end);
      end();
    };
  };

  const read: Operations["read"] = (setting, skipConnect) => link.read(setting, skipConnect);
  const write: Operations["write"] = (setting, value, isTrigger) => link.write(setting, value, isTrigger);

  /** A board out of reach is sought once, not with every setting; the page says that it is silent. */
  async function readAll<S extends SettingName>(...settings: S[]): Promise<Record<S, string>> {
    await link.connect(undefined, true);
    const texts = {} as Record<S, string>;
    for (const setting of settings) texts[setting] = await read(setting, true);
    return texts;
  }

  async function recordServerConnectingInfos(): Promise<ConnectingInfos> {
    const { BOARD_ID, BLUETOOTH_MAC, BOARD_MAC } = await readAll("BOARD_ID", "BLUETOOTH_MAC", "BOARD_MAC");
    const last = state.connectingInfos;
    // A board that has closed its Bluetooth says nothing more; what it said before stays true.
    const keep = (text: string, before?: string) => (isReadable(text) ? text : (before ?? text));
    const connectingInfos = {
      board_id: keep(BOARD_ID, last?.board_id),
      bluetooth_mac: keep(BLUETOOTH_MAC, last?.bluetooth_mac),
      wifi_mac: keep(BOARD_MAC, last?.wifi_mac),
    };
    change({ connectingInfos });
    return connectingInfos;
  }

  /** What a gate's record keeps of its board, as the cloud can't tell it before the board is online. */
  async function readBaseInfos() {
    const firmware = await read("BOARD_FIRMWARE", true);
    return {
      board_firmware: isReadable(firmware) ? firmware : "",
      // Later steps reach the board under a name that any kit has.
      board_model: state.foundDevice?.reference ?? recomposeName(link.board?.name ?? "unknown"),
    };
  }

  const doCreateOnServer: Operations["doCreateOnServer"] = async (form) => {
    const identity = await readAll("BOARD_ID", "BOARD_MAC", "BLUETOOTH_MAC");
    if (!Object.values(identity).every(isReadable)) return { errCode: -1, errMsg: "board_not_read" };
    if (form) change({ givenName: form.name });
    const board = {
      boardId: identity.BOARD_ID,
      macAddress: identity.BOARD_MAC,
      bleMacAddress: identity.BLUETOOTH_MAC,
      givenName: state.givenName,
      form,
      subType: state.foundDevice?.subType ?? link.board?.subType,
      statusesToAdd: form ? undefined : await readBaseInfos(),
    };
    const result = await createOnServer(board, made.get(board.boardId));
    if (result.id !== undefined) made.set(board.boardId, result.id);
    if (result.errMsg === "object_exists_elsewhere" && link.board) passOver(link.board.id);
    return result;
  };

  const operations: Operations = {
    async startScan(options = {}) {
      change({ scanResult: null });
      await search.start(options);
    },
    stopScanMe: () => search.stop(),
    connectDevice: (id, isSilent) => link.connect(id, isSilent),
    isBoardLeft: () => link.isLeft,
    async disconnectDevice(id) {
      if (id === undefined || id === link.board?.id) await link.disconnect();
      else await central.disconnect(id).catch(() => undefined);
    },
    async initBle(board) {
      setCurrentPeripheral(board);
      if (!(await link.connect(board.id, true))) return false;
      const deviceBoardModel = await read("BOARD_MODEL");
      if (!isReadable(deviceBoardModel)) return false;
      change({ deviceBoardModel });
      return deviceBoardModel;
    },
    setIsAborted(isAborted) {
      link.isAborted = isAborted;
      if (!isAborted) return;
      search.stop();
      link.disconnect();
      setCurrentPeripheral(undefined);
      change({ scanResult: null });
    },
    read,
    write,
    execute: (setting) => write(setting, "1"),
    async refreshBoardModel() {
      const model = await read("BOARD_MODEL");
      // One that says nothing now is the kit that it was.
      if (isReadable(model)) link.model = model.toUpperCase();
      change({ deviceModel: link.model });
    },
    recordServerConnectingInfos,
    doCreateOnServer,
    async getWifiNetworks() {
      let isLost = false;
      const stopListening = addListener(() => {
        isLost = true;
      }, "disconnected");
      const networks = await getNetworks({ read: (setting) => link.read(setting, true), write }).finally(
        stopListening,
      );
      // A board that has just come back has heard nothing yet.
      if (isLost && networks.length === 0) throw new Error("The link was lost.");
      return networks;
    },
    async disconnectWifi() {
      await disableWifi({ write });
    },
    addListener,
    setCurrentPeripheral,
    setGivenName: (givenName) => change({ givenName }),
    setResumeItemId: (resumeItemId) => change({ resumeItemId }),
    gate,
  };

  return {
    operations,
    getState: () => state,
    subscribe(observer: () => void) {
      observers.add(observer);
      return () => observers.delete(observer);
    },
    /** Other phones can reach the board while the user is elsewhere. */
    leaveBoard() {
      link.isLeft = true;
      link.disconnect();
    },
    /**
     * Gives what ends the wizard: its link, its search and everything that listens. With a record, it goes on with that
     * one's board.
     */
    start(itemId?: RecordId) {
      addListener((peripheral) => search.handleDiscovered(peripheral), "discovered");
      addListener(({ peripheral }) => link.handleDisconnected(peripheral), "disconnected");
      if (itemId !== undefined) resume(itemId);
      return () => {
        gate.stop();
        operations.setIsAborted(true);
        for (const end of subscriptions) end();
        subscriptions.clear();
      };
    },
  };
}
