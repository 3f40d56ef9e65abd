import { useIsFocused } from "@react-navigation/native";
import {
  type ReactNode,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from "react";
import { useTranslation } from "react-i18next";
import { bluetooth } from "@/platform/bluetooth";
import type { RecordId } from "@/records/types";
import { appStore } from "@/store/appStore";
import { useDialog } from "@/ui/modal/useDialog";
import { enableBluetooth } from "../adapter/enableBluetooth";
import { appMotion } from "../motion/appMotion";
import { type BleWizard, BleWizardContext } from "./BleWizardContext";
import { type BoardWords, BoardWordsContext, useBoardText } from "./boardWords";
import { createBleWizard } from "./createBleWizard";
import { InstallationWatch } from "./InstallationWatch";
import { usePermissionStep } from "./usePermissionStep";

interface BleWizardContextProviderProps {
  /** Whose texts the shared pages use; a gate's by default. */
  words?: BoardWords;
  /** The record of a board whose installation is resumed. */
  itemId?: RecordId;
  /** Some pages work without Bluetooth. The others ask for it when they open, and go back if it is refused. */
  canDoWithout?: boolean;
  children: ReactNode;
}

/** Wraps the navigator of a wizard or of a board's settings. The link to the board ends when this is unmounted. */
export function BleWizardContextProvider({
  words = "motor",
  itemId,
  canDoWithout = false,
  children,
}: BleWizardContextProviderProps) {
  const { t } = useTranslation();
  const text = useBoardText(words);
  const dialog = useDialog();
  const askPermissions = usePermissionStep(canDoWithout);

  const tellUnreachable = useRef<() => unknown>(() => {});
  tellUnreachable.current = () =>
    dialog.tell({
      title: t("bluetooth:DEVICE_NOT_FOUND_MODAL_TITLE"),
      body: text("bluetooth:DEVICE_NOT_FOUND_MODAL_DESCRIPTION"),
    });

  const [wizard] = useState(() =>
    createBleWizard({ motion: appMotion, store: appStore(), onUnreachable: () => tellUnreachable.current() }),
  );
  const state = useSyncExternalStore(wizard.subscribe, wizard.getState);

  // A layout effect runs before the effects of the screens inside, which may search at once.
  useLayoutEffect(() => wizard.start(itemId), [wizard, itemId]);
  useEffect(() => {
    if (!canDoWithout) askPermissions();
  }, [askPermissions, canDoWithout]);
  // Lets go of the board while the wizard is covered: a visitor or an alert may keep the user away for long.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) return wizard.leaveBoard;
  }, [isFocused, wizard]);

  // Stable like all operations: screens that ask when they open would otherwise ask again with each change of state.
  const checkDeviceBlueTooth = useCallback(async () => {
    const verdict = await askPermissions();
    if (verdict === "granted") return bluetooth.adapterState();
    return verdict === "refused" && canDoWithout ? "refused" : "unauthorized";
  }, [askPermissions, canDoWithout]);
  const enabledDeviceBluetooth = useCallback(async () => {
    // Without the permissions, Android lets no app switch Bluetooth on.
    return (await askPermissions()) === "granted" && enableBluetooth(bluetooth);
  }, [askPermissions]);
  const value = useMemo<BleWizard>(
    () => ({ ...wizard.operations, ...state, checkDeviceBlueTooth, enabledDeviceBluetooth }),
    [wizard, state, checkDeviceBlueTooth, enabledDeviceBluetooth],
  );
  return (
    <BoardWordsContext.Provider value={words}>
      <BleWizardContext.Provider value={value}>
        <InstallationWatch />
        {children}
      </BleWizardContext.Provider>
    </BoardWordsContext.Provider>
  );
}
