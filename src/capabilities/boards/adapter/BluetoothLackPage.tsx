import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { phoneOS } from "@/platform/phoneOS";
import { GuidePage } from "@/ui";
import type { BluetoothLack } from "./useBluetoothLack";

interface BluetoothLackPageProps {
  lack: BluetoothLack;
  /** Given what the one is called that has the user see to it. */
  buttons: (label: string) => ReactNode;
}

/** Stands in place of a step that needs a board, while the phone itself reaches none. */
export function BluetoothLackPage({ lack, buttons }: BluetoothLackPageProps) {
  const { t } = useTranslation(["motor", "bluetooth"]);
  if (lack === "permission") {
    return (
      <GuidePage
        picture="bluetoothCheck"
        title={t("bluetooth:PERMISSIONS_REFUSED_TITLE")}
        body={t(`bluetooth:${phoneOS() === "ios" ? "BLUETOOTH" : "PERMISSIONS"}_REFUSED_BODY`)}
        buttons={buttons(t("bluetooth:PERMISSIONS_REFUSED_OPEN_SETTINGS"))}
      />
    );
  }
  return (
    <GuidePage
      picture="bluetoothCheck"
      title={t("ACTIVATE_BLUETOOTH_TITLE")}
      body={t("ACTIVATE_BLUETOOTH_DESCRIPTION")}
      buttons={buttons(t("ACTIVATE_BLUETOOTH_BUTTON"))}
    />
  );
}
