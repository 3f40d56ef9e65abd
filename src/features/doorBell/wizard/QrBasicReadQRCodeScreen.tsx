import { useState } from "react";
import { useTranslation } from "react-i18next";
import { shallowEqual } from "react-redux";
import { CodeReader } from "@/capabilities/doorCalls/pages";
import { useStep } from "@/shell/navigation/useStep";
import { useAppSelector } from "@/store/hooks";
import { WizardPage } from "@/ui";
import { checkQrCode, type QrScanResult } from "./checkQrCode";

/** Reads the code on the door bell's plate, and says whether the door bell can be added. */
export function QrBasicReadQRCodeScreen() {
  const { t } = useTranslation("qrbasic");
  const { navigation, params, goTo } = useStep<"AddQrBasicReadQRCode">();
  const [reading, setReading] = useState<{ text: string; at: number }>();
  // Checks the code again when the store changes, because the home's devices may still be loading.
  const result = useAppSelector(
    (state) => reading && checkQrCode(reading.text, state, reading.at),
    shallowEqual,
  );

  const describe = (outcome: QrScanResult) => {
    if (outcome.errCode === 1) {
      const scanAgain = () => setReading(undefined);
      return { text: t("SCAN_CODE_UNKNOWN"), buttons: [{ title: t("SCAN_RESTART"), onPress: scanAgain }] };
    }
    if (outcome.errCode === 0) {
      const { deviceUid, deviceSn } = outcome;
      const goOn = () => navigation.navigate("AddQrBasicInputs", { deviceUid, deviceSn });
      return { text: t("SCAN_CODE_OK"), buttons: [{ title: t("translation:BUTTON_NEXT"), onPress: goOn }] };
    }
    const { info, id, disabled } = outcome;
    const leave = () => {
      if (disabled && params.disabledNext) goTo(params.disabledNext, { objectId: id });
      else navigation.goBack();
    };
    return {
      text: t("SCAN_CODE_OBJECT_EXISTS", { name: info }),
      buttons: [{ title: "OK", onPress: leave }],
    };
  };

  return (
    <WizardPage title={t("SCAN_PAGE_HEADER")} goBack={navigation.goBack}>
      <CodeReader
        title={t("SCAN_PAGE_TITLE")}
        body={t("SCAN_PAGE_BODY")}
        outcome={result && describe(result)}
        onRead={(text) => setReading({ text, at: Date.now() })}
      />
    </WizardPage>
  );
}
