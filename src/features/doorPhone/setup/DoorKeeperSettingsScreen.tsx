import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Validation } from "@/animations/Validation";
import { useStep } from "@/shell/navigation/useStep";
import { Button, GuidePage, Waiting, WizardPage } from "@/ui";
import { changeOpenings, readOpenings } from "./doorSetup";
import { OpeningsForm } from "./OpeningsForm";

/** Sets what a door phone opens. */
export function DoorKeeperSettingsScreen() {
  const { t } = useTranslation("doorkeeper");
  const { navigation, params } = useStep<"VdpSettings">();
  const { itemId = -1, title, actions = [] } = params;
  const [openings, setOpenings] = useState(() => readOpenings(actions));
  const [step, setStep] = useState<"selectOptions" | "registering" | "completed">("selectOptions");

  const save = async () => {
    setStep("registering");
    setStep((await changeOpenings(itemId, openings)) ? "completed" : "selectOptions");
  };

  return (
    <WizardPage title={title} goBack={navigation.goBack}>
      {step === "selectOptions" && (
        <OpeningsForm
          openings={openings}
          onChange={setOpenings}
          isValid={openings.gate || openings.door}
          onSubmit={save}
        />
      )}
      {step === "registering" && <Waiting />}
      {step === "completed" && (
        <GuidePage
          centered
          picture={<Validation />}
          title={t("OPTIONS_UPDATED")}
          buttons={
            <Button title={t("addProduct:PAIRING_COMPLETED").toUpperCase()} onPress={navigation.goBack} />
          }
        />
      )}
    </WizardPage>
  );
}
