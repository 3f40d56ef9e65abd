import { StackActions } from "@react-navigation/native";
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
  const { qrId, updateGate } = useQrExists();
  const [isLinking, setLinking] = useState(false);

  // In place of the question: whoever goes back doesn't come upon an empty page.
  const goOn = () => {
    if (navigation.isFocused()) navigation.dispatch(StackActions.replace(params.skip ?? "Accueil"));
  };
  const skip = useEffectEvent(goOn);
  const isPointless = qrId === undefined || resumeItemId === null;
  useEffect(() => {
    if (isPointless) skip();
  }, [isPointless]);
  if (isPointless) return null;

  const link = async () => {
    setLinking(true);
    await updateGate(resumeItemId);
    goOn();
  };
  return (
    <WizardPage title={t("LINK_QR_TITLE")} goBack={navigation.goBack}>
      <GuidePage
        picture="doorBell"
        title={t("LINK_QR_QUESTION")}
        buttons={
          isLinking ? (
            <Waiting />
          ) : (
            <>
              <Button title={t("translation:YES")} onPress={link} />
              <Button altStyle title={t("translation:NO")} onPress={goOn} />
            </>
          )
        }
      />
    </WizardPage>
  );
}
