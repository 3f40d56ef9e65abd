import type { ReactNode } from "react";
import { type BleWizard, BleWizardContext, heard, isLearning } from "@/capabilities/boards/pages";

/** A board in reach with the settings in `values`. `log` lists the orders that it got, as "SETTING=value" or "stop". */
export function fakeBoard(values: Record<string, string>, more: Partial<BleWizard> = {}) {
  const log: string[] = [];
  const board = {
    values,
    log,
    isInReach: true,
  };
  /** The movement that this app has started. */
  let moving: string | undefined;
  const stop = async (isWanted: boolean) => {
    if (isWanted) log.push("stop");
    if (isWanted) moving = undefined;
    return true;
  };
  const take = async (setting: string, value: string, isTrigger?: boolean) => {
    if (!board.isInReach) throw new Error("No connection");
    if (!isTrigger && values[setting] === value) return true;
    log.push(`${setting}=${value}`);
    if (!isTrigger) values[setting] = value;
  };
  const wizard: BleWizard = {
    isConnected: true,
    resumeItemId: null,
    async connectDevice() {
      return board.isInReach && {};
    },
    async read(setting: string) {
      return board.isInReach ? (values[setting] ?? "not here") : `ble read error :${setting}`;
    },
    write: take,
    gate: {
      async move(...[movement, value, isWanted]: Parameters<BleWizard["gate"]["move"]>) {
        if (!(await wizard.connectDevice())) throw new Error("No connection");
        if (!isWanted()) return false;
        wizard.gate.lastStatus = values.BOARD_STATUS ?? "";
        await take(movement, value, true);
        moving = movement;
        return true;
      },
      stop: (movement?: string) => stop(Boolean(moving ?? movement)),
      stopUnlessLearning: () => stop(Boolean(moving && moving !== "AUTO_LEARNING")),
      findLearning: async () => isLearning(await heard(wizard.read("BOARD_STATUS"))),
      noteLearningEnded() {
        moving = undefined;
      },
      getState: () => "normal",
      subscribe: () => () => undefined,
    },
    addListener: () => () => undefined,
    enabledDeviceBluetooth: async () => true,
    isBoardLeft: () => false,
    keepLink: (work: Promise<unknown>) => work,
    async refreshBoardModel() {},
    setCurrentPeripheral() {},
    ...more,
  } as unknown as BleWizard;

  const wrapper = ({ children }: { children: ReactNode }) => (
    <BleWizardContext.Provider value={wizard}>{children}</BleWizardContext.Provider>
  );
  return {
    ...board,
    wizard,
    wrapper,
    setInReach: (isInReach: boolean) => Object.assign(board, { isInReach }),
  };
}
