import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { phoneOS } from "@/platform/phoneOS";
import { GuidePage } from "@/ui";
import type { BluetoothLack } from "./useBluetoothLack";

interface BluetoothLackPageProps {
  lack: BluetoothLack;
  mayGateMove?: boolean;
  /** Receives the label for the button that asks the user for what is lacking. */
  buttons: (label: string) => ReactNode;
}

/** Shown instead of a step that needs a board, while the phone's Bluetooth is off or not allowed. */
export function BluetoothLackPage({ lack, mayGateMove, buttons }: BluetoothLackPageProps) {
  const { t } = useTranslation(["motor", "bluetooth"]);
  const pages = {
    permission: {
      title: t("bluetooth:PERMISSIONS_REFUSED_TITLE"),
      body: t(`bluetooth:${phoneOS() === "ios" ? "BLUETOOTH" : "PERMISSIONS"}_REFUSED_BODY`),
      label: t("bluetooth:PERMISSIONS_REFUSED_OPEN_SETTINGS"),
    },
    off: {
      title: t("ACTIVATE_BLUETOOTH_TITLE"),
      body: t("ACTIVATE_BLUETOOTH_DESCRIPTION"),
      label: t("ACTIVATE_BLUETOOTH_BUTTON"),
    },
  };
  const { label, title, body } = pages[lack];
  return (
    <GuidePage
      picture="bluetoothCheck"
      title={mayGateMove ? t("GATE_MAY_MOVE_TITLE") : title}
      body={mayGateMove ? t("GATE_MAY_MOVE_WITHOUT_BLUETOOTH") : body}
      buttons={buttons(label)}
    />
  );
}
