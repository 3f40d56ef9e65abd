import { type ComponentType, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import type { BluetoothPairing } from "@/config/products/pairing";
import { links } from "@/platform/links";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";
import { BluetoothLackPage } from "../adapter/BluetoothLackPage";
import { boardPermissions } from "../adapter/boardPermissions";
import { useBluetoothLack } from "../adapter/useBluetoothLack";
import type { ScanParams } from "../stepParams";
import { useBleWizard } from "../wizard/BleWizardContext";
import { ActiveScanPage } from "./ActiveScanPage";
import { useNeedsLocation } from "./useNeedsLocation";

interface ScanScreenProps {
  /** Shown after a search that has found nothing. */
  advice?: ComponentType;
  onAdded?: (product: BluetoothPairing) => void;
}

/** The pairing step of every wizard: Bluetooth on, a board found, confirmed and connected. */
export function ScanScreen({ advice, onAdded }: ScanScreenProps) {
  const { t } = useTranslation();
  const { navigation, params, goTo } = useStep<ScanParams>();
  const { disconnectDevice, setIsAborted, checkDeviceBlueTooth } = useBleWizard();
  const { lack, isReady, look, supply } = useBluetoothLack(boardPermissions);
  const [isAsked, setAsked] = useState(false);
  const needsLocation = useNeedsLocation();
  const { next, nextDefault, nextConditionModel = [], type } = params;

  // While the phone asks for the permissions, the page doesn't say yet that they are missing.
  useEffect(() => {
    const ask = async () => {
      await checkDeviceBlueTooth();
      await look();
      setAsked(true);
    };
    ask();
  }, [checkDeviceBlueTooth, look]);

  // Ends the search however the user goes back: nobody would see what it finds.
  useEffect(
    () =>
      navigation.addListener("beforeRemove", ({ data }) => {
        if (data.action.type !== "GO_BACK" && data.action.type !== "POP") return;
        disconnectDevice();
        setIsAborted(true);
      }),
    [navigation, disconnectDevice, setIsAborted],
  );

  const addProduct = (product: BluetoothPairing) => {
    if (!next) return;
    const isSpecial = nextConditionModel.includes(product.reference);
    onAdded?.(product);
    goTo(isSpecial ? next : (nextDefault ?? next), { deviceDatas: { ...product } });
  };

  return (
    <WizardPage title={t("bluetooth:GUIDE_TITLE")} goBack={navigation.goBack}>
      {isAsked && lack ? (
        <BluetoothLackPage lack={lack} buttons={(label) => <Button title={label} onPress={supply} />} />
      ) : needsLocation ? (
        <GuidePage
          picture="bluetoothCheck"
          title={t("bluetooth:LOCATION_OFF_TITLE")}
          body={t("bluetooth:LOCATION_OFF_BODY")}
          buttons={<Button title={t("bluetooth:LOCATION_OFF_BUTTON")} onPress={links.openLocationSettings} />}
        />
      ) : (
        <ActiveScanPage
          canStart={isReady && needsLocation === false}
          strictType={params.strictType}
          productReferences={params.references ?? (type ? [type] : [])}
          advice={advice}
          addProduct={addProduct}
        />
      )}
    </WizardPage>
  );
}
