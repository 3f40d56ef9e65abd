import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import type { BleWizard } from "@/capabilities/boards/pages";
import { Illustration } from "@/icons";
import { phoneOS } from "@/platform/phoneOS";
import { Text, useTheme } from "@/theme";
import { ModalContainer } from "@/ui";

interface NearQuestionProps {
  uBle: Pick<BleWizard, "addListener" | "enabledDeviceBluetooth">;
  isBluetoothOn: boolean;
  /** `isNear`: the user stands at the gate. */
  onAnswer: (isNear: boolean) => void;
}

/** Asks whether the user stands at the gate, once the phone's Bluetooth is on. */
export function NearQuestion({ uBle, isBluetoothOn, onAnswer }: NearQuestionProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { addListener, enabledDeviceBluetooth } = uBle;
  const [isOn, setOn] = useState(isBluetoothOn);
  useEffect(() => addListener(({ state }) => setOn(state === "on")), [addListener]);

  const isIos = phoneOS() === "ios";
  const warning = [t("motor:BLE_NOT_ENABLED_ON_DEVICE"), ...(isIos ? [t("motor:BLE_ACTIVATE_PLEASE")] : [])];
  const cancel = { label: t("NO"), callback: () => onAnswer(false), altStyle: true, noBorder: true };
  const offButtons = isIos
    ? [{ label: t("OK"), callback: () => onAnswer(false) }]
    : [{ label: t("motor:BLE_ACTIVATE_LABEL"), callback: () => void enabledDeviceBluetooth() }, cancel];
  return (
    <ModalContainer
      hideCloseButton
      title={t("motor:BLE_MANDATORY_TITLE")}
      illustration={<Illustration name="comeCloser" />}
      illustrationPos="top"
      description={
        <>
          {t("motor:BLE_MANDATORY_DESCRIPTION")}
          {!isOn && <Text style={{ color: theme.critical_dark }}>{`\n\n${warning.join("\n")}`}</Text>}
        </>
      }
      buttons={
        isOn
          ? [{ label: t("motor:BLE_NEAR_BUTTON_LABEL"), callback: () => onAnswer(true) }, cancel]
          : offButtons
      }
    />
  );
}
