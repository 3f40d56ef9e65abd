import type { ReactNode } from "react";
import { type BleWizard, BleWizardContext, isLearning } from "@/capabilities/boards/pages";

/** A board in reach whose settings are these texts; `log` holds what was written, as "SETTING=value". */
export function fakeBoard(values: Record<string, string>, more: Partial<BleWizard> = {}) {
  const log: string[] = [];
  const board = {
    values,
    log,
    isInReach: true,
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
    async write(setting: string, value: string, isTrigger?: boolean) {
      if (!board.isInReach) throw new Error("No connection");
      if (!isTrigger && values[setting] === value) return true;
      log.push(`${setting}=${value}`);
      if (!isTrigger) values[setting] = value;
    },
    gate: {
      async move(movement: string, value: string, isWanted: () => boolean) {
        if (!isWanted()) return false;
        await wizard.write(movement, value, true);
        return true;
      },
      async stop() {
        log.push("stop");
        return true;
      },
      findLearning: async () => isLearning(await wizard.read("BOARD_STATUS")),
      rest() {},
      getState: () => "obeying",
      subscribe: () => () => undefined,
    },
    addListener: () => () => undefined,
    enabledDeviceBluetooth: async () => true,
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
