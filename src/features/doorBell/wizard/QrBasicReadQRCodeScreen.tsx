import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { store } from "@/cloud/store";
import { CodeScanner } from "@/platform/camera";
import { links } from "@/platform/links";
import { useStep } from "@/shell/navigation/useStep";
import { Text } from "@/theme";
import { AccessButton, GuidePage, WizardPage } from "@/ui";
import { checkQrCode, type QrScanResult } from "./checkQrCode";

/** Reads the code on the door bell's plate, and says what it is worth. */
export function QrBasicReadQRCodeScreen() {
  const { t } = useTranslation("qrbasic");
  const { navigation, params } = useStep<{ disabledNext: string }>();
  const [result, setResult] = useState<QrScanResult | "no camera">();
  const scanAgain = () => setResult(undefined);

  const describe = (outcome: QrScanResult): [text: string, button: string, action: () => void] => {
    if (outcome.errCode === 1) return [t("SCAN_CODE_UNKNOWN"), t("SCAN_RESTART"), scanAgain];
    if (outcome.errCode === 0) {
      const { deviceUid, deviceSn } = outcome;
      const goOn = () => navigation.navigate("AddQrBasicInputs", { deviceUid, deviceSn });
      return [t("SCAN_CODE_OK"), t("translation:BUTTON_NEXT"), goOn];
    }
    const { info, id, disabled } = outcome;
    const subscribe = () => params.disabledNext && navigation.navigate(params.disabledNext, { objectId: id });
    return [t("SCAN_CODE_OBJECT_EXISTS", { name: info }), "OK", disabled ? subscribe : navigation.goBack];
  };
  const renderOutcome = (outcome: QrScanResult) => {
    const [text, button, action] = describe(outcome);
    return (
      <>
        <Text style={styles.text}>{text}</Text>
        <AccessButton isCentered title={button} specialColor="white" onPress={action} />
      </>
    );
  };

  return (
    <WizardPage title={t("SCAN_PAGE_HEADER")} goBack={navigation.goBack}>
      <View style={styles.square}>
        {result === undefined && (
          <CodeScanner
            onRead={(text) => setResult(checkQrCode(text, store.getState()))}
            onRefused={() => setResult("no camera")}
          />
        )}
        {result === "no camera" && (
          <>
            <Text style={styles.text}>{t("CAMERA_REFUSED")}</Text>
            <AccessButton isCentered title={t("SCAN_RESTART")} specialColor="white" onPress={scanAgain} />
            <AccessButton
              isCentered
              title={t("bluetooth:PERMISSIONS_REFUSED_OPEN_SETTINGS")}
              specialColor="white"
              onPress={links.openAppSettings}
            />
          </>
        )}
        {typeof result === "object" && renderOutcome(result)}
      </View>
      <GuidePage title={t("SCAN_PAGE_TITLE")} body={t("SCAN_PAGE_BODY")} />
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  square: {
    width: "100%",
    maxWidth: 480,
    aspectRatio: 1,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    padding: 24,
    marginBottom: 24,
    overflow: "hidden",
    backgroundColor: "black",
  },
  text: { color: "white", fontSize: 16, lineHeight: 22, textAlign: "center" },
});
