import { useTranslation } from "react-i18next";
import type { IllustrationName } from "@/icons";
import { Button, GuidePage, ModalContainer } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";
import { RobotSettingsAnimation } from "@/ui/wizard/RobotSettingsAnimation";
import type { MotorId, TestStep } from "./useMotorTest";

interface TestMotorPageProps {
  motorId: MotorId;
  step: TestStep;
  isSliding: boolean;
  onOpened: () => void;
  onNotOpened: () => void;
  onSingleLeaf: () => void;
  onStartOver: () => void;
}

function illustrationOf(motorId: MotorId, isSliding: boolean): IllustrationName {
  if (motorId === "M2") return "swingGateSecondLeaf";
  return isSliding ? "slidingGateOpening" : "swingGateOpening";
}

/** Asks what the user sees, while the board opens one leaf. */
export function TestMotorPage(props: TestMotorPageProps) {
  const { motorId, step, isSliding, onOpened, onNotOpened, onSingleLeaf, onStartOver } = props;
  const { t } = useTranslation("motor");
  const modal = useGlobalModal();

  const warnSingleGate = () => {
    modal.setContent(
      <ModalContainer
        title={t("GATE_HAS_ONE_MOTOR_POPUP_TITLE")}
        description={t("GATE_HAS_ONE_MOTOR_POPUP_BODY")}
        buttons={[
          {
            label: t("GATE_HAS_ONE_MOTOR_POPUP_BUTTON"),
            callback: () => {
              modal.close();
              onSingleLeaf();
            },
          },
          { label: t("translation:CANCEL"), altStyle: true, noBorder: true, callback: modal.close },
        ]}
      />,
      { type: "centered" },
    );
    modal.open();
  };

  if (step === "autoFix")
    return (
      <GuidePage
        picture={<RobotSettingsAnimation />}
        title={t("TEST_AUTO_FIX_TITLE")}
        body={t("TEST_AUTO_FIX_DESCRIPTION")}
      />
    );
  if (step === "error")
    return (
      <GuidePage
        picture="autoLearnError"
        title={t("TEST_ERROR_TITLE")}
        body={t("TEST_ERROR_DESCRIPTION")}
        buttons={<Button title={t("TEST_TRY_AGAIN")} onPress={onStartOver} />}
      />
    );

  const text = `TEST_${motorId}${isSliding ? "_QVN-438102" : ""}${step === "again" ? "_AGAIN" : ""}`;
  return (
    <GuidePage
      picture={illustrationOf(motorId, isSliding)}
      title={t(`${text}_TITLE`)}
      body={t(`${text}_DESCRIPTION`)}
      buttons={
        <>
          <Button title={t("GATE_DID_OPEN_OK_BUTTON")} onPress={onOpened} />
          <Button altStyle title={t("GATE_DID_OPEN_ERROR_BUTTON")} onPress={onNotOpened} />
          {motorId === "M2" && step === "question" && (
            <Button altStyle noBorder title={t("GATE_HAS_ONE_MOTOR")} onPress={warnSingleGate} />
          )}
        </>
      }
    />
  );
}
