/*
 * Turns the step of one leaf's test into a page with the buttons that fit it. It keeps no test
 * state of its own: each press goes to a callback, and the new step comes back through the props.
 * The steps "autoFix", "ready", "waiting", "closing" and "error" return early, so what remains at
 * the end is the question itself, in the steps "question" and "again".
 */
import { useTranslation } from "react-i18next";
import type { IllustrationName } from "@/icons";
import { Button, GuidePage, Waiting } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";
import { RobotSettingsAnimation } from "@/ui/wizard/RobotSettingsAnimation";
import type { MotorId, TestStep } from "./useMotorTest";

/** After this time, in ms, the user sees at the latest what a leaf does that was told to open. */
export const LEAF_SEEN = 3000;

interface TestMotorPageProps {
  motorId: MotorId;
  step: TestStep;
  /**
   * Matters only while the user is being asked: it adds a button that orders the opening once
   * more.
   */
  isStopped: boolean;
  isSliding: boolean;
  onOrder: () => void;
  onStop: () => void;
  onOpened: () => void;
  onNotOpened: () => void;
  /**
   * The gate has no second leaf, so the test is over.
   */
  onSingleLeaf: () => void;
  onStartOver: () => void;
}

/**
 * M2 is looked at first, since only a swing gate gets as far as a second leaf.
 */
function illustrationOf(motorId: MotorId, isSliding: boolean): IllustrationName {
  if (motorId === "M2") return "swingGateSecondLeaf";
  return isSliding ? "slidingGateOpening" : "swingGateOpening";
}

/** Asks what the user sees, while the board opens one leaf. */
export function TestMotorPage(props: TestMotorPageProps) {
  const { motorId, step, isStopped, isSliding } = props;
  const { onOrder, onStop, onOpened, onNotOpened, onSingleLeaf, onStartOver } = props;
  const { t } = useTranslation("motor");
  const dialog = useDialog();

  // Asks once more before the gate is recorded as having one leaf, because that ends the test. If
  // the user declines, the question about the second leaf stays on the page.
  const warnSingleGate = async () => {
    const isSingle = await dialog.ask({
      title: t("GATE_HAS_ONE_MOTOR_POPUP_TITLE"),
      body: t("GATE_HAS_ONE_MOTOR_POPUP_BODY"),
      yes: t("GATE_HAS_ONE_MOTOR_POPUP_BUTTON"),
    });
    if (isSingle) onSingleLeaf();
  };

  // There is no button here: `refuse` has already ordered a stop, and goes on by itself once the
  // motor is reversed.
  if (step === "autoFix")
    return (
      <GuidePage
        picture={<RobotSettingsAnimation />}
        title={t("TEST_AUTO_FIX_TITLE")}
        body={t("TEST_AUTO_FIX_DESCRIPTION")}
      />
    );
  const picture = illustrationOf(motorId, isSliding);
  // The lowest button in every step: whoever presses it late, or again, moves no leaf.
  const stop = <Button altStyle alwaysCounts title={t("STOP")} onPress={onStop} />;
  // Both steps share one page, on which the test button gives way to the waiting sign until the
  // board has taken the order. A second press can't send the order again meanwhile.
  if (step === "ready" || step === "waiting")
    return (
      <GuidePage
        picture={picture}
        title={t("TEST_TITLE")}
        body={t("TEST_DESCRIPTION")}
        buttons={
          <>
            {step === "waiting" ? (
              <Waiting />
            ) : (
              <Button title={t("TEST_BUTTON_TEST")} showsAfter={LEAF_SEEN} onPress={onOrder} />
            )}
            {stop}
          </>
        }
      />
    );
  if (step === "closing")
    return (
      <GuidePage
        picture={isSliding ? "slidingGateClosing" : "swingGateClosing"}
        title={t("TEST_CLOSING_TITLE")}
        body={t("TEST_CLOSING_DESCRIPTION")}
        buttons={
          <>
            <Waiting />
            {stop}
          </>
        }
      />
    );
  // Reached when the user has said twice that the leaf didn't open. Starting over clears that
  // count, and leads back to the intro.
  if (step === "error")
    return (
      <GuidePage
        picture={isSliding ? "autoLearnErrorSliding" : "autoLearnError"}
        title={t("TEST_ERROR_TITLE")}
        body={t("TEST_ERROR_DESCRIPTION")}
        buttons={<Button title={t("TEST_TRY_AGAIN")} onPress={onStartOver} />}
      />
    );

  // A sliding gate asked again about M1 gives `TEST_M1_QVN-438102_AGAIN`, and a swing gate asked
  // for the first time `TEST_M1`. Each combination needs a `_TITLE` and a `_DESCRIPTION` among the
  // translations.
  const text = `TEST_${motorId}${isSliding ? "_QVN-438102" : ""}${step === "again" ? "_AGAIN" : ""}`;
  // The button for a gate with one motor is offered only at the first question about M2. After a
  // refusal the step is "again", and the button is gone.
  return (
    <GuidePage
      picture={picture}
      title={t(`${text}_TITLE`)}
      body={t(`${text}_DESCRIPTION`)}
      buttons={
        <>
          {isStopped && <Button altStyle noBorder title={t("TEST_TRY_AGAIN")} onPress={onOrder} />}
          <Button title={t("GATE_DID_OPEN_OK_BUTTON")} onPress={onOpened} />
          <Button altStyle title={t("GATE_DID_OPEN_ERROR_BUTTON")} onPress={onNotOpened} />
          {motorId === "M2" && step === "question" && (
            <Button altStyle noBorder title={t("GATE_HAS_ONE_MOTOR")} onPress={warnSingleGate} />
          )}
          {stop}
        </>
      }
    />
  );
}
