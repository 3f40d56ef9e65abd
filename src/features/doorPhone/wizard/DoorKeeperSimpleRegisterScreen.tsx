import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Validation } from "@/animations/Validation";
import { AnimatedLoaderMaison } from "@/capabilities/doorCalls/pages";
import { useCreation } from "@/device/creation/useCreation";
import { showToast } from "@/platform/toasts";
import type { RecordId } from "@/records/types";
import { useLeaveOnBack } from "@/shell/navigation/useLeaveOnBack";
import { useStep } from "@/shell/navigation/useStep";
import { colors } from "@/theme";
import { Button, FormInput, GuidePage, P, useOnceDrawn, WizardPage } from "@/ui";
import { configure, setupWord } from "../setup/doorSetup";
import { OpeningsForm } from "../setup/OpeningsForm";
import { checkName, findTwin, newDoorPhone } from "./newDoorPhone";

/** Names the door phone, registers it, and asks what it opens. */
export function DoorKeeperSimpleRegisterScreen() {
  const { t } = useTranslation("doorkeeper");
  const { navigation, params } = useStep<"AddDoorKeeperRegister">();
  const { deviceUid = "" } = params;
  const [name, setName] = useState("");
  const { stage, id, create, startOver } = useCreation(() => newDoorPhone(deviceUid, name));
  const leaveWizard = useLeaveOnBack(stage === "created");
  const [openings, setOpenings] = useState({ gate: false, door: false });
  const [saving, setSaving] = useState<"idle" | "running" | "done">("idle");
  const [fault, setFault] = useState<string>();
  const showCatalogue = () => navigation.navigate("AddGenericProduct");

  const register = useOnceDrawn(() => {
    const fault = checkName(name, deviceUid, t);
    if (fault) showToast(`\n${fault}`, { position: "top" });
    else create();
  });
  const saveOpenings = async (id: RecordId) => {
    setSaving("running");
    const isSaved = await configure(id, setupWord(openings));
    setFault(isSaved ? undefined : t("translation:COMMAND_FAILED", { name }));
    setSaving(isSaved ? "done" : "idle");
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
    if (stage === "request" || saving === "running") return <AnimatedLoaderMaison />;
    switch (stage) {
      case "idle":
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
              color={colors.black}
              bgColor={colors.white}
              returnKeyType="next"
              onSubmitEditing={register}
            />
            <P>{t("DEVICE_NAME_DESCRIPTION")}</P>
          </GuidePage>
        );
      case "created":
        return saving === "done" ? (
          <GuidePage
            centered
            picture={<Validation />}
            title={t("addProduct:JOB_DONE_TITLE")}
            body={t("addProduct:YOUR_DEVICE_IS_REGISTRED_ON_SERVER")}
            buttons={<Button title={done} onPress={() => leaveWizard(id)} />}
          />
        ) : (
          <OpeningsForm
            openings={openings}
            onChange={setOpenings}
            fault={fault}
            onSubmit={() => id !== undefined && saveOpenings(id)}
          />
        );
      case "object_exists":
        return refusal(
          t("addProduct:OBJECT_EXIST", { name: findTwin(deviceUid)?.name ?? "unknown" }),
          done,
          showCatalogue,
        );
      case "object_exists_elsewhere":
        return refusal(t("qrbasic:QR_EXISTS_ELSEWHERE"), done, showCatalogue);
      default:
        return refusal(
          t("addProduct:GENERIC_ERROR", { name: "KavelaVDP" }),
          t("alerts:TRY_AGAIN"),
          startOver,
        );
    }
  };
  return (
    <WizardPage title={t("ADD_DOORKEEPER")} goBack={showCatalogue}>
      {renderStep()}
    </WizardPage>
  );
}
