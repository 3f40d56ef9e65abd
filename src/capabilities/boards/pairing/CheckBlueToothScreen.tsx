import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from "react";
import { useTranslation } from "react-i18next";
import { Illustration } from "@/icons";
import { links } from "@/platform/links";
import { phoneOS } from "@/platform/phoneOS";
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
export function CheckBlueToothScreen({
  ref,
  manualCheck,
  onBlueToothAvailable,
  onCancelBluetooth,
}: CheckBlueToothScreenProps) {
  const { t } = useTranslation();
  const dialog = useDialog();
  const { checkDeviceBlueTooth, enabledDeviceBluetooth, addListener } = useBleWizard();

  const ask = async () => {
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
                // An iPhone lets no app switch it on.
                else if (phoneOS() === "ios") links.openBluetoothSettings();
              },
            },
            { label: t("translation:CANCEL"), altStyle: true, noBorder: true, callback: () => answer(false) },
          ]}
        />
      ),
      { type: "default" },
    );
    if (isOn) onBlueToothAvailable?.();
    else onCancelBluetooth?.();
  };
  const check = async () => {
    const state = await checkDeviceBlueTooth();
    if (state === "on") onBlueToothAvailable?.();
    if (state === "off") ask();
    return state;
  };

  useImperativeHandle(ref, () => ({ check }));
  const checkAtOnce = useEffectEvent(check);
  useEffect(() => {
    if (!manualCheck) checkAtOnce();
  }, [manualCheck]);

  // The user may switch it on in the phone's settings, and some phones take a moment to tell their first state.
  const goOn = useEffectEvent(() => {
    dialog.close();
    onBlueToothAvailable?.();
  });
  useEffect(() => addListener(({ state }) => state === "on" && goOn()), [addListener]);
  return null;
}
