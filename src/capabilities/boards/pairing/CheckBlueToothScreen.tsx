import { type Ref, useCallback, useEffect, useImperativeHandle, useRef } from "react";
import { useTranslation } from "react-i18next";
import { Illustration } from "@/icons";
import { FullScreenModalContainer } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";
import { useBleWizard } from "../wizard/BleWizardContext";

export interface BluetoothCheckHandle {
  /** Gives the adapter's state, and asks the user to switch Bluetooth on where it is off. */
  check(): Promise<string>;
}

interface CheckBlueToothScreenProps {
  ref?: Ref<BluetoothCheckHandle>;
  /** Checks only when its owner says so. */
  manualCheck?: boolean;
  onBlueToothAvailable?: () => void;
  onCancelBluetooth?: () => void;
}

/** Draws nothing itself: sees to it that the phone's Bluetooth is on. */
export function CheckBlueToothScreen({ ref, manualCheck, ...callbacks }: CheckBlueToothScreenProps) {
  const { t } = useTranslation();
  const dialog = useDialog();
  const { checkDeviceBlueTooth, enabledDeviceBluetooth, addListener } = useBleWizard();
  const latest = useRef({ t, dialog, ...callbacks });
  latest.current = { t, dialog, ...callbacks };

  const ask = useCallback(async () => {
    const { t, dialog } = latest.current;
    const isOn = await dialog.show<boolean>(
      (answer) => (
        <FullScreenModalContainer
          illustration={<Illustration name="bluetoothCheck" />}
          title={t("motor:ACTIVATE_BLUETOOTH_TITLE")}
          description={t("motor:ACTIVATE_BLUETOOTH_DESCRIPTION")}
          buttons={[
            {
              label: t("motor:ACTIVATE_BLUETOOTH_BUTTON"),
              callback: async () => {
                if (await enabledDeviceBluetooth()) answer(true);
              },
            },
            { label: t("translation:CANCEL"), altStyle: true, noBorder: true, callback: () => answer(false) },
          ]}
        />
      ),
      { type: "default" },
    );
    if (isOn) latest.current.onBlueToothAvailable?.();
    else latest.current.onCancelBluetooth?.();
  }, [enabledDeviceBluetooth]);

  const check = useCallback(async () => {
    const state = await checkDeviceBlueTooth();
    if (state === "on") latest.current.onBlueToothAvailable?.();
    if (state === "off") ask();
    return state;
  }, [checkDeviceBlueTooth, ask]);

  useImperativeHandle(ref, () => ({ check }), [check]);
  useEffect(() => {
    if (!manualCheck) check();
  }, [manualCheck, check]);

  // The user may switch it on in the phone's settings, and some phones take a moment to tell their first state.
  useEffect(
    () =>
      addListener(({ state }) => {
        if (state !== "on") return;
        latest.current.dialog.close();
        latest.current.onBlueToothAvailable?.();
      }),
    [addListener],
  );
  return null;
}
