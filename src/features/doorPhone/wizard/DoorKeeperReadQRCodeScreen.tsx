import { useState } from "react";
import { useTranslation } from "react-i18next";
import { CodeReader } from "@/capabilities/doorCalls/pages";
import { useStep } from "@/shell/navigation/useStep";
import { WizardPage } from "@/ui";
import { type ConsoleCode, readConsoleCode } from "./readConsoleCode";

/** Reads the code on the console's screen. */
export function DoorKeeperReadQRCodeScreen() {
  const { t } = useTranslation("doorkeeper");
  const { navigation } = useStep();
  const [reading, setReading] = useState<{ code?: ConsoleCode }>();
  const code = reading?.code;

  const goOn = () =>
    code && navigation.navigate("AddDoorKeeperRegister", { productId: "doorkeeper", ...code });
  const accepted = {
    text: t("SCAN_DOORKEEPER_OK"),
    buttons: [{ title: t("translation:BUTTON_NEXT"), onPress: goOn }],
  };
  const rejected = {
    text: t("SCAN_DOORKEEPER_CODE_UNKNOWN"),
    buttons: [{ title: t("SCAN_RESTART"), onPress: () => setReading(undefined) }],
  };
  return (
    <WizardPage title={t("ADD_DOORKEEPER")} goBack={() => navigation.navigate("AddGenericProduct")}>
      <CodeReader
        body={t("READ_SCAN_INSTRUCTIONS")}
        outcome={reading && (code ? accepted : rejected)}
        onRead={(text) => setReading({ code: readConsoleCode(text) })}
      />
    </WizardPage>
  );
}
