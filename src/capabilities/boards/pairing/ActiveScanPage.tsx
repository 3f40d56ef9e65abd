import type { ComponentType } from "react";
import { useTranslation } from "react-i18next";
import { AnimationPlayer } from "@/animations";
import { bleSearchAnimation } from "@/animations/documents";
import type { BluetoothPairing } from "@/config/products/pairing";
import { phoneOS } from "@/platform/phoneOS";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, P } from "@/ui";
import type { ScanParams } from "../stepParams";
import { useBleWizard } from "../wizard/BleWizardContext";
import { useBoardText } from "../wizard/boardWords";
import { DeviceImage } from "./DeviceImage";
import { useScan } from "./useScan";

interface ActiveScanPageProps {
  canStart: boolean;
  /** Whether only boards of the `productReferences` are found. */
  strictType?: boolean;
  productReferences?: string[];
  /** Shown after a search that has found nothing. */
  advice?: ComponentType;
  /** Called with the product once its board is paired. */
  addProduct: (product: BluetoothPairing) => void;
}

/** Names the boards that are in reach, but were added before. */
function DevicesPassedOver() {
  const { t } = useTranslation("bluetooth");
  const { devicesAlreadyHere, hasForeignBoard } = useBleWizard();
  return (
    <>
      {hasForeignBoard && <P>{t("orbelle:CREATE_ON_SERVER_OBJECT_EXIST_ELSEWHERE")}</P>}
      {devicesAlreadyHere.length > 0 && (
        <P>{t("ALREADY_HERE_IN_NOT_FOUND", { count: devicesAlreadyHere.length })}</P>
      )}
      {devicesAlreadyHere.map(({ id, name }) => (
        <P key={id}>{`- ${name}`}</P>
      ))}
    </>
  );
}

/** Searches for a board, and lets the user pair the one that was found. */
export function ActiveScanPage({ advice: Advice, ...scan }: ActiveScanPageProps) {
  const { t } = useTranslation("bluetooth");
  const text = useBoardText();
  const { foundDevice } = useBleWizard();
  const { navigation, params, goTo } = useStep<Pick<ScanParams, "helpImage" | "goBackDestination">>();
  const { stage, pair } = useScan(scan);

  const startAgain = () => {
    if (params.goBackDestination) goTo(params.goBackDestination);
    else navigation.goBack();
  };

  if (stage === "found" && foundDevice) {
    return (
      <GuidePage
        picture={<DeviceImage imageSource={foundDevice.image} />}
        title={t(`productRelated:${foundDevice.name}_NAME`)}
        body={t(`productRelated:${foundDevice.name}_SHORT_DESCRIPTION`)}
        buttons={<Button title={t("ADD_PRODUCT")} onPress={pair} />}
      />
    );
  }
  if (stage === "notFound") {
    return (
      <GuidePage
        title={t("DEVICE_NOT_FOUND_TITLE")}
        buttons={
          <>
            {params.helpImage}
            <Button title={t("REPEAT_BUTTON")} onPress={startAgain} />
          </>
        }
      >
        <DevicesPassedOver />
        {Advice && <Advice />}
      </GuidePage>
    );
  }
  if (stage === "pairing") {
    const isAsked = phoneOS() === "android";
    return (
      <GuidePage
        picture="pairing"
        title={isAsked ? t("ACCEPT_PAIRING_TITLE") : t("WAIT_PLEASE")}
        body={isAsked ? text("bluetooth:ACCEPT_PAIRING_BODY") : undefined}
      />
    );
  }
  if (stage === "failed") {
    return (
      <GuidePage
        picture="pairing"
        title={t("PAIRING_FAILED_TITLE")}
        body={text("bluetooth:PAIRING_FAILED_BODY")}
        buttons={<Button title={t("translation:OK")} onPress={navigation.goBack} />}
      />
    );
  }
  return <GuidePage title={t("SEARCH_A_DEVICE")} picture={<AnimationPlayer source={bleSearchAnimation} />} />;
}
