import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Validation } from "@/animations/Validation";
import { AnimatedLoaderMaison } from "@/capabilities/doorCalls/pages";
import { LeaveWhenGone } from "@/device/page/LeaveWhenGone";
import { showToast } from "@/platform/toasts";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { colors, useTheme } from "@/theme";
import { Button, FormInput, GuidePage, P, WizardPage } from "@/ui";
import { configure, setupWord } from "../setup/doorSetup";
import { OpeningsForm } from "../setup/OpeningsForm";
import { type Creation, checkName, createDoorPhone } from "./createDoorPhone";

type Step =
  Creation | { step: "pairing" } | { step: "registering"; id?: number } | { step: "completed"; id: number };

/** Names the door phone, registers it, and asks what it opens. */
export function DoorKeeperSimpleRegisterScreen() {
  const { t } = useTranslation("doorkeeper");
  const { theme } = useTheme();
  const { navigation, params } = useStep<"AddDoorKeeperRegister">();
  const leaveWizard = useLeaveWizard();
  const [state, setState] = useState<Step>({ step: "pairing" });
  const [name, setName] = useState("");
  const [openings, setOpenings] = useState({ gate: false, door: false });
  const [fault, setFault] = useState<string>();
  const showCatalogue = () => navigation.navigate("AddGenericProduct");

  const register = async () => {
    const { deviceUid = "" } = params;
    const fault = checkName(name, deviceUid, t);
    if (fault) {
      showToast(`\n${fault}`, { position: "top" });
      return;
    }
    setState({ step: "registering" });
    setState(await createDoorPhone(deviceUid, name));
  };
  const saveOpenings = async (id: number) => {
    setState({ step: "registering", id });
    const isSaved = await configure(id, setupWord(openings));
    setFault(isSaved ? undefined : t("translation:COMMAND_FAILED", { name }));
    setState({ step: isSaved ? "completed" : "selectOptions", id });
  };

  const refusal = (body: string, title: string, onPress: () => void) => (
    <GuidePage
      centered
      picture="error"
      title={t("addProduct:CAN_NOT_ADD_TITLE")}
      body={body}
      buttons={<Button title={title} onPress={onPress} />}
    />
  );
  const done = t("addProduct:PAIRING_COMPLETED").toUpperCase();

  const renderStep = () => {
    switch (state.step) {
      case "pairing":
        return (
          <GuidePage
            title={t("HOW_TO_NAME_YOUR_DEVICE")}
            buttons={<Button title={t("translation:BUTTON_NEXT").toUpperCase()} onPress={register} />}
          >
            <FormInput
              name="deviceName"
              value={name}
              onChangeText={setName}
              placeholder={t("addProduct:DEVICE_NAME")}
              color={theme.neutral_dark}
              bgColor={colors.white}
              returnKeyType="next"
              onSubmitEditing={register}
            />
            <P>{t("DEVICE_NAME_DESCRIPTION")}</P>
          </GuidePage>
        );
      case "registering":
        return <AnimatedLoaderMaison />;
      case "selectOptions":
        return (
          <OpeningsForm
            openings={openings}
            onChange={setOpenings}
            fault={fault}
            onSubmit={() => saveOpenings(state.id)}
          />
        );
      case "completed":
        return (
          <GuidePage
            centered
            picture={<Validation />}
            title={t("addProduct:JOB_DONE_TITLE")}
            body={t("addProduct:YOUR_DEVICE_IS_REGISTRED_ON_SERVER")}
            buttons={<Button title={done} onPress={() => leaveWizard(state.id)} />}
          />
        );
      case "object_exists":
        return refusal(t("addProduct:OBJECT_EXIST", { name: state.name }), done, showCatalogue);
      case "exists_elsewhere":
        return refusal(t("qrbasic:QR_EXISTS_ELSEWHERE"), done, showCatalogue);
      case "generic_error":
        return refusal(t("addProduct:GENERIC_ERROR", { name: "KavelaVDP" }), t("alerts:TRY_AGAIN"), () =>
          setState({ step: "pairing" }),
        );
    }
  };
  return (
    <WizardPage title={t("ADD_DOORKEEPER")} goBack={showCatalogue}>
      {"id" in state && state.id !== undefined && <LeaveWhenGone isStep itemId={state.id} />}
      {renderStep()}
    </WizardPage>
  );
}
