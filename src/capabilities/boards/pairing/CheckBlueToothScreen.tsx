import { useNavigation } from "@react-navigation/native";
import { type Ref, useCallback, useEffect, useImperativeHandle, useRef } from "react";
import { useTranslation } from "react-i18next";
import { Illustration } from "@/icons";
import { FullScreenModalContainer } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";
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
  const modal = useGlobalModal();
  const navigation = useNavigation();
  const { checkDeviceBlueTooth, enabledDeviceBluetooth, addListener } = useBleWizard();
  const latest = useRef({ t, modal, navigation, ...callbacks });
  latest.current = { t, modal, navigation, ...callbacks };
  const isAsking = useRef(false);

  const close = useCallback(() => {
    if (!isAsking.current) return;
    isAsking.current = false;
    latest.current.modal.close();
  }, []);

  const ask = useCallback(() => {
    const { t, modal, navigation, onCancelBluetooth } = latest.current;
    isAsking.current = true;
    modal.setContent(
      <FullScreenModalContainer
        doBackHandler={() => {
          isAsking.current = false;
          navigation.goBack();
        }}
        illustration={<Illustration name="bluetoothCheck" />}
        title={t("motor:ACTIVATE_BLUETOOTH_TITLE")}
        description={t("motor:ACTIVATE_BLUETOOTH_DESCRIPTION")}
        buttons={[
          {
            label: t("motor:ACTIVATE_BLUETOOTH_BUTTON"),
            callback: async () => {
              if (!(await enabledDeviceBluetooth())) return;
              close();
              latest.current.onBlueToothAvailable?.();
            },
          },
          {
            label: t("translation:CANCEL"),
            altStyle: true,
            noBorder: true,
            callback: () => {
              onCancelBluetooth?.();
              close();
            },
          },
        ]}
      />,
    );
    modal.open();
  }, [enabledDeviceBluetooth, close]);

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
        close();
        latest.current.onBlueToothAvailable?.();
      }),
    [addListener, close],
  );
  useEffect(() => close, [close]);
  return null;
}
