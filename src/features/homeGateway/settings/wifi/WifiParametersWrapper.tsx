import { useTranslation } from "react-i18next";
import { useBleWizard, WifiSetupPageScreen } from "@/capabilities/boards/pages";
import { links } from "@/platform/links";
import { useStep } from "@/shell/navigation/useStep";
import { Button } from "@/ui";
import { useOrbelleObject } from "./useOrbelleObject";

/** The Wi-Fi step for a gateway. If it isn't found, the user can look for it in the phone's Bluetooth settings. */
export function WifiParametersWrapper() {
  const { t } = useTranslation("orbelle");
  const { params } = useStep<"AddOrbelleAdvancedParameters">();
  useOrbelleObject(params.itemId, useBleWizard());
  const help = (
    <Button altStyle title={t("OPEN_BLUETOOTH_SETTINGS")} onPress={() => links.openBluetoothSettings()} />
  );
  return <WifiSetupPageScreen mandatory help={help} />;
}
