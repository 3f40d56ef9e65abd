import { StackActions } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, StyleSheet } from "react-native";
import { BoardSilent, GateTroublePage, useBleWizard, useGateState } from "@/capabilities/boards/pages";
import { useObject } from "@/device/useObject";
import { useStep } from "@/shell/navigation/useStep";
import { useTheme } from "@/theme";
import { Button, GuidePage, H1, P, useSingleTap, Waiting, WizardPage } from "@/ui";
import { AutoLearnAnimation } from "./AutoLearnAnimation";
import { type LearningFailure, useAutoLearn } from "./useAutoLearn";

/** Whoever tests the app without a gate taps the scene this often. */
const TAPS_TO_SKIP = 6;

/** Starts the run, and shows what the gate does meanwhile. */
export function AutoLearnMain() {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const { read, gate, resumeItemId, deviceBluetoothName, deviceModel, stopScanMe } = useBleWizard();
  const { navigation, params } = useStep<"MotorAutoLearnMain">();
  const createdId = resumeItemId ?? params.itemId;
  const { statuses } = useObject(createdId ?? -1);
  const [isSingle, setSingle] = useState<boolean>();
  const [taps, setTaps] = useState(0);
  const once = useSingleTap();
  const gateState = useGateState();

  const complete = () => navigation.navigate("MotorAutoLearnComplete", { ...params, createdId });
  const run = useAutoLearn({
    statuses,
    onLearnt: complete,
    onFailed: (failure: LearningFailure) =>
      navigation.navigate("MotorAutoLearnError", { ...params, ...failure }),
  });

  useEffect(() => {
    read("GATE_TYPE").then((gateType) => setSingle(Number(gateType) === 1));
    return () => {
      stopScanMe();
    };
  }, [read, stopScanMe]);

  // At once: with the whole wizard, its link would go before this page has slid away.
  useEffect(() => navigation.addListener("beforeRemove", () => void gate.stop()), [navigation, gate]);

  const onSkipAutoLearn = () => {
    run.stop();
    complete();
  };
  /** The warning before it has been read: back leads out of the whole run. */
  const leave = () => {
    const outside = navigation.getParent();
    if (outside?.canGoBack()) outside.goBack();
    else navigation.dispatch(StackActions.popToTop());
  };

  const model = String(params.deviceModel ?? statuses?.board_model ?? deviceBluetoothName ?? deviceModel);
  const step = t([`AUTOLEARN_${model}_STEP_${run.phase}`, `AUTOLEARN_STEP_${run.phase}`], {
    count: run.motorCount,
    defaultValue: "",
  });
  const scene = (
    <Pressable style={styles.scene} accessible={false} onPress={() => setTaps(taps + 1)}>
      {isSingle !== undefined && (
        <AutoLearnAnimation index={run.phase} motorType={model} isSingle={isSingle} />
      )}
    </Pressable>
  );
  const chapter = run.stage === "idle" ? "WARNING" : "MAIN";
  const buttons = {
    looking: () => <Waiting />,
    idle: () => <Button title={t("AUTOLEARN_WARNING_START_BUTTON")} onPress={once(run.start)} />,
    starting: () => <Button altStyle title={t("AUTOLEARN_STOP_BUTTON")} onPress={once(run.stop)} />,
    running: () => <Button altStyle title={t("AUTOLEARN_STOP_BUTTON")} onPress={once(run.stop)} />,
  };
  const content = () => {
    if (gateState !== "obeying") return <GateTroublePage trouble={gateState} orders={run} />;
    if (run.isSilent) {
      // The board works on alone.
      const isRunning = run.stage === "running";
      const warning = isRunning && <P>{t("GATE_MAY_MOVE_TITLE")}</P>;
      return <BoardSilent isLost={isRunning} help={warning} onRetry={run.reconnect} />;
    }
    return (
      <GuidePage
        picture={scene}
        buttons={
          <>
            {buttons[run.stage]()}
            {taps >= TAPS_TO_SKIP && (
              <Button altStyle title={t("DEV SKIP AUTOLEARNING")} onPress={onSkipAutoLearn} />
            )}
          </>
        }
      >
        <P centered color={theme.neutral_dark} aria-live="polite">
          {run.stage !== "idle" && step}
        </P>
        {/* Nothing is in progress before its start. */}
        <H1>{t(`AUTOLEARN_${chapter}_TITLE`)}</H1>
        <P>{t(`AUTOLEARN_${chapter}_DESCRIPTION`)}</P>
      </GuidePage>
    );
  };
  return (
    <WizardPage title={t("AUTOLEARN_MAIN_HEARDER")} goBack={leave}>
      {content()}
    </WizardPage>
  );
}

const styles = StyleSheet.create({ scene: { flex: 1 } });
