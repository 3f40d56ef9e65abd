import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView } from "react-native";
import { CodeReader } from "@/capabilities/doorCalls/pages";
import { useStep } from "@/shell/navigation/useStep";
import { GuidePage, WizardPage } from "@/ui";
import { readConsoleCode } from "./readConsoleCode";

/** Reads the code on the console's screen. */
export function DoorKeeperReadQRCodeScreen() {
  const { t } = useTranslation("doorkeeper");
  const { navigation } = useStep();
  const [text, setText] = useState<string>();
  const code = text === undefined ? undefined : readConsoleCode(text);

  const goOn = () =>
    code && navigation.navigate("AddDoorKeeperRegister", { productId: "doorkeeper", ...code });
  const accepted = {
    text: t("SCAN_DOORKEEPER_OK"),
    buttons: [{ title: t("translation:BUTTON_NEXT"), onPress: goOn }],
  };
  const rejected = {
    text: t("SCAN_DOORKEEPER_CODE_UNKNOWN"),
    buttons: [{ title: t("SCAN_RESTART"), onPress: () => setText(undefined) }],
  };
  return (
    <WizardPage title={t("ADD_DOORKEEPER")} goBack={() => navigation.navigate("AddGenericProduct")}>
      <ScrollView>
        <CodeReader outcome={text === undefined ? undefined : code ? accepted : rejected} onRead={setText} />
        <GuidePage body={t("READ_SCAN_INSTRUCTIONS")} />
      </ScrollView>
    </WizardPage>
  );
}
