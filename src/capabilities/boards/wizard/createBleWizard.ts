import { findEntry } from "@/config/findEntry";
import { bluetoothPairing } from "@/config/products/pairing";
import type { BluetoothEvents } from "@/platform/bluetooth/types";
import { phoneOS } from "@/platform/phoneOS";
import type { RecordId } from "@/records/types";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";
import type { AppStore } from "@/store/types";
import { BoardLink, pageLinks } from "../link/BoardLink";
import { disableWifi, getNetworks } from "../link/boardNetworks";
import { isReadable } from "../link/boardText";
import type { BoardPeripheral } from "../link/boardTypes";
import { identifierOnIos, readAddress } from "../link/iosIdentity";
import type { GateMotion } from "../motion/GateMotion";
import { WizardGate } from "../motion/WizardGate";
import { isAutomaticName } from "../record/automaticName";
import { boardAddressOf } from "../record/boardAddress";
import { ANY_GATE_KIT, installedModel } from "../record/boardModel";
import { isHalfInstalled } from "../record/onboardingStatuses";
import type { BleWizard } from "./BleWizardContext";
import { BoardSearch, type PairedDevice } from "./BoardSearch";
import { createRegistration } from "./createRegistration";
import { createWizardState, type WizardState } from "./wizardState";

type Operations = Omit<BleWizard, keyof WizardState | "checkDeviceBlueTooth" | "enabledDeviceBluetooth">;

interface Surroundings {
  motion: GateMotion;
  store: AppStore;
  /** Tells the user that the board can't be reached. */
  onUnreachable(): void;
}

/** Returns the account's devices of this type, without those whose installation was broken off. */
function findInstalled(state: RootState, typeName: string): PairedDevice[] {
  // A gate that was never online has a type of its own.
  const ids = getObjectsByTypeName(state, `${typeName},${typeName}ToConnect`);
  const records = ids.flatMap((id) => getObjectById(state, id) ?? []);
  return records
    .filter((record) => !isHalfInstalled(record))
    .map(({ id, name, statusDictionary }) => ({ id, name, address: boardAddressOf(statusDictionary) }));
}

/** Creates what all screens of a wizard share: the search, the link to the board, and the state that they draw. */
export function createBleWizard({ motion, store, onUnreachable }: Surroundings) {
  const { central } = motion;
  const state = createWizardState();
  const { change } = state;
  const subscriptions = new Set<() => void>();

  const link = new BoardLink({
    central,
    // Android knows a board by its address in capitals only.
    identify: async (board, isWanted) =>
      phoneOS() === "ios" ? identifierOnIos(central, board, isWanted) : board.id.toUpperCase(),
    onConnected: (isConnected) => change({ isConnected, deviceModel: link.model }),
    onUnreachable,
  });

  const gate = new WizardGate(link, motion);
  const registration = createRegistration(link, state);

  const search = new BoardSearch({
    central,
    pairedDevices: (typeName) =>
      findInstalled(store.getState(), typeName).filter(({ id }) => !registration.hasMade(id)),
    addressOf: async (peripheral) =>
      phoneOS() === "ios" ? readAddress(central, peripheral) : peripheral.id.toUpperCase(),
    onAlreadyHere: (devices) => change({ devicesAlreadyHere: devices.map(({ id, name }) => ({ id, name })) }),
    onFound(peripheral, foundDevice) {
      setCurrentPeripheral(peripheral);
      // A board that a search finds has no record or name yet. The wizard may still hold the previous board's.
      change({ foundDevice, scanResult: true, resumeItemId: null, givenName: null });
    },
    onNothingFound: (hasForeignBoard) => change({ scanResult: false, hasForeignBoard }),
  });

  function setCurrentPeripheral(board: BoardPeripheral | undefined) {
    link.setBoard(board);
    change({ currentPeripheral: board, deviceModel: link.model });
  }

  /** Takes up a record's board as if a search had found it. */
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

  /** Unfinished work that needs the link, which is only closed afterwards. */
  let openWork: Promise<unknown> | undefined;
  const afterWork = async (end: () => void) => {
    while (openWork) await openWork;
    end();
  };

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

  const operations: Operations = {
    async startScan(options = {}) {
      change({ scanResult: null });
      await search.start(options);
    },
    stopScanMe: () => search.stop(),
    connectDevice: (id, isQuiet) => link.connect(id, isQuiet),
    isBoardLeft: () => link.isLeft,
    keepLink(work) {
      const all = Promise.allSettled([openWork, work]).then(() => {
        if (openWork === all) openWork = undefined;
      });
      openWork = all;
      return work;
    },
    async disconnectDevice(id) {
      if (id === undefined || id === link.board?.id) await link.disconnect();
      else await central.disconnect(id).catch(() => undefined);
    },
    async initBle(board) {
      setCurrentPeripheral(board);
      // No search has found an installed board: its record tells the kit.
      change({ foundDevice: findEntry(bluetoothPairing, board.name) ?? state.get().foundDevice });
      if (!(await link.connect(board.id, true))) return false;
      const deviceBoardModel = await read("BOARD_MODEL");
      if (!isReadable(deviceBoardModel)) return false;
      change({ deviceBoardModel });
      return deviceBoardModel;
    },
    setIsAborted(isAborted) {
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
      // A board that doesn't answer now keeps the model that it had.
      if (isReadable(model)) link.model = model.toUpperCase();
      change({ deviceModel: link.model });
    },
    recordServerConnectingInfos: registration.recordServerConnectingInfos,
    doCreateOnServer: registration.doCreateOnServer,
    async getWifiNetworks() {
      let isLost = false;
      const stopListening = addListener(() => {
        isLost = true;
      }, "disconnected");
      const networks = await getNetworks({ read: (setting) => link.read(setting, true), write }).finally(
        stopListening,
      );
      // A board that has just come back hasn't heard any network yet.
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
    getState: state.get,
    subscribe: state.subscribe,
    /** Ends the link while the user is elsewhere, so that other phones can reach the board. */
    leaveBoard() {
      link.isLeft = true;
      afterWork(() => link.isLeft && link.disconnect());
    },
    /**
     * Returns the function that ends the wizard: its link, its search and everything that listens. With `itemId`, the
     * wizard goes on with that record's board.
     */
    start(itemId?: RecordId) {
      pageLinks.add(link);
      addListener((peripheral) => search.handleDiscovered(peripheral), "discovered");
      addListener(({ peripheral }) => link.handleDisconnected(peripheral), "disconnected");
      if (itemId !== undefined) resume(itemId);
      return () => {
        gate.stop();
        afterWork(() => {
          operations.setIsAborted(true);
          pageLinks.delete(link);
          for (const end of subscriptions) end();
          subscriptions.clear();
        });
      };
    },
  };
}
