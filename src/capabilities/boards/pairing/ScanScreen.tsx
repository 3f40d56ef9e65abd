import { type ComponentType, useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import type { BluetoothPairing } from "@/config/products/pairing";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, WizardPage } from "@/ui";
import type { ScanParams } from "../stepParams";
import { useBleWizard } from "../wizard/BleWizardContext";
import { ActiveScanPage } from "./ActiveScanPage";
import { type BluetoothCheckHandle, CheckBlueToothScreen } from "./CheckBlueToothScreen";
import { useLocationNeed } from "./useLocationNeed";

interface ScanScreenProps {
  /** What helps where nothing was found. */
  advice?: ComponentType;
  onAdded?: (product: BluetoothPairing) => void;
}

/** The pairing step of every wizard: Bluetooth on, a board found, confirmed and connected. */
export function ScanScreen({ advice, onAdded }: ScanScreenProps) {
  const { t } = useTranslation();
  const { navigation, params, goTo } = useStep<ScanParams>();
  const { disconnectDevice, setIsAborted, addListener } = useBleWizard();
  const [adapter, setAdapter] = useState<"unknown" | "on" | "off">("unknown");
  const { needsLocation, switchOn } = useLocationNeed();
  const checker = useRef<BluetoothCheckHandle>(null);
  const { next, nextDefault, nextConditionModel = [], type } = params;

  const check = async () => {
    const state = await checker.current?.check();
    if (state === "off" || state === "unauthorized") setAdapter("off");
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the step is opened.
  useEffect(() => {
    check();
  }, []);
  useEffect(
    () => addListener(({ state }) => setAdapter(state === "on" ? "on" : state === "off" ? "off" : "unknown")),
    [addListener],
  );

  // Whichever way the user goes back: a search that nobody watches must not find anything.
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
      <CheckBlueToothScreen
        ref={checker}
        manualCheck
        onBlueToothAvailable={() => setAdapter("on")}
        onCancelBluetooth={navigation.goBack}
      />
      {adapter === "off" ? (
        <GuidePage
          picture="bluetoothCheck"
          title={t("motor:ACTIVATE_BLUETOOTH_TITLE")}
          body={t("motor:ACTIVATE_BLUETOOTH_DESCRIPTION")}
          buttons={<Button title={t("motor:ACTIVATE_BLUETOOTH_BUTTON")} onPress={check} />}
        />
      ) : needsLocation ? (
        <GuidePage
          picture="bluetoothCheck"
          title={t("bluetooth:LOCATION_OFF_TITLE")}
          body={t("bluetooth:LOCATION_OFF_BODY")}
          buttons={<Button title={t("bluetooth:LOCATION_OFF_BUTTON")} onPress={switchOn} />}
        />
      ) : (
        <ActiveScanPage
          canStart={adapter === "on" && needsLocation === false}
          strictType={params.strictType}
          productReferences={params.references ?? (type ? [type] : [])}
          advice={advice}
          addProduct={addProduct}
        />
      )}
    </WizardPage>
  );
}
