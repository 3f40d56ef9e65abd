import type { BleWizard } from "./BleWizardContext";

/** The values that screens draw. The context's other fields are operations, which stay the same. */
export type WizardState = Pick<
  BleWizard,
  | "isConnected"
  | "scanResult"
  | "foundDevice"
  | "givenName"
  | "resumeItemId"
  | "devicesAlreadyHere"
  | "hasForeignBoard"
  | "currentPeripheral"
  | "deviceModel"
  | "deviceBoardModel"
  | "connectingInfos"
>;

const firstState: WizardState = {
  isConnected: false,
  scanResult: null,
  foundDevice: null,
  givenName: null,
  resumeItemId: null,
  devicesAlreadyHere: [],
  hasForeignBoard: false,
  currentPeripheral: undefined,
  deviceModel: undefined,
  deviceBoardModel: "AAA",
  connectingInfos: undefined,
};

/** What a wizard has found and learnt so far, for whoever draws it. */
export function createWizardState() {
  let state = firstState;
  const observers = new Set<() => void>();
  return {
    get: () => state,
    change(changes: Partial<WizardState>) {
      state = { ...state, ...changes };
      for (const observer of observers) observer();
    },
    subscribe(observer: () => void) {
      observers.add(observer);
      return () => observers.delete(observer);
    },
  };
}

export type WizardStateKeeper = ReturnType<typeof createWizardState>;
