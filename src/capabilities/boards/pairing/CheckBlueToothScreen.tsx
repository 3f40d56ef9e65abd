import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { Illustration } from "@/icons";
import { links } from "@/platform/links";
import { phoneOS } from "@/platform/phoneOS";
import { FullScreenModalContainer } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";
import { useBleWizard } from "../wizard/BleWizardContext";

/** Draws nothing itself: asks the user to switch the phone's Bluetooth on where it is off. */
export function CheckBlueToothScreen({ onCancelBluetooth }: { onCancelBluetooth: () => void }) {
  const { t } = useTranslation();
  const dialog = useDialog();
  const { checkDeviceBlueTooth, enabledDeviceBluetooth, addListener } = useBleWizard();

  const check = useEffectEvent(async () => {
    if ((await checkDeviceBlueTooth()) !== "off") return;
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
                // An iPhone lets no app switch Bluetooth on.
                else if (phoneOS() === "ios") links.openBluetoothSettings();
              },
            },
            { label: t("translation:CANCEL"), altStyle: true, noBorder: true, callback: () => answer(false) },
          ]}
        />
      ),
      { type: "default" },
    );
    if (!isOn) onCancelBluetooth();
  });
  useEffect(() => {
    check();
  }, []);

  // The user may switch Bluetooth on in the phone's settings.
  useEffect(() => addListener(({ state }) => state === "on" && dialog.close()), [addListener, dialog]);
  return null;
}
