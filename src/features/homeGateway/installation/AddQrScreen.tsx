import { StackActions, useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { useBleWizard } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, Waiting, WizardPage } from "@/ui";
import { useQrExists } from "./useQrExists";

/** Offers to open the new gateway's gate from calls of the door bell, where the home has one. */
export function AddQrScreen() {
  const { t } = useTranslation("orbelle");
  const { navigation, params } = useStep<"AddQr">();
  const { resumeItemId } = useBleWizard();
  const { qrId, gateName, updateGate } = useQrExists(resumeItemId);
  const isFocused = useIsFocused();
  const [link, setLink] = useState<"none" | "running" | "done">("none");

  // Replaces the question, so that going back doesn't lead to an empty page.
  const goOn = () => navigation.dispatch(StackActions.replace(params.skip ?? "Accueil"));
  const skip = useEffectEvent(goOn);
  const isPointless = qrId === undefined || resumeItemId === null;
  // A visitor's call may cover the page: the wizard then goes on once the user is back.
  const isOver = isFocused && (isPointless || link === "done");
  useEffect(() => {
    if (isOver) skip();
  }, [isOver]);
  if (isPointless) return null;

  const linkBell = async () => {
    setLink("running");
    // After a failure the question comes again, and the user may say no.
    setLink((await updateGate(resumeItemId)) ? "done" : "none");
  };
  return (
    <WizardPage title={t("LINK_QR_TITLE")} goBack={navigation.goBack}>
      <GuidePage
        picture="doorBell"
        title={t("LINK_QR_QUESTION")}
        body={gateName && t("LINK_QR_REPLACES", { gate: gateName })}
        buttons={
          link !== "none" ? (
            <Waiting />
          ) : (
            <>
              <Button title={t("translation:YES")} onPress={linkBell} />
              <Button altStyle title={t("translation:NO")} onPress={goOn} />
            </>
          )
        }
      />
    </WizardPage>
  );
}
