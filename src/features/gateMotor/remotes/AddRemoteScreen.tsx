/*
 * Leads the user through teaching a remote control, with one page for each stage that
 * useRemoteLearning reports. The buttons call start and end, the hook changes the stage, and the
 * screen picks the matching page. A set ignoreDestination means that the screen is a step of a
 * wizard: the step can then be skipped, and finishing leads onward. Without it, finishing returns
 * to the screen before.
 */
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { lacksWifi } from "@/capabilities/boards";
import { BoardSilent, useBleWizard } from "@/capabilities/boards/pages";
import { useObject } from "@/device/useObject";
import { Illustration } from "@/icons";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { Button, GuidePage, P, useBackButton, Waiting, WizardPage } from "@/ui";
import { type LearningStage, useRemoteLearning } from "./useRemoteLearning";

function Legend() {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const rings = [
    ["ADD_REMOTE_TOTAL_OPEN", theme.success_medium],
    ["ADD_REMOTE_HALF_OPEN", theme.information_medium],
  ] as const;
  return (
    <View style={styles.legend}>
      {rings.map(([text, borderColor]) => (
        <View key={text} style={styles.row}>
          <View style={[styles.ring, { borderColor }]} />
          <P>{t(text)}</P>
        </View>
      ))}
    </View>
  );
}

/** Teaches the gate a new remote control: the board listens until somebody presses one of its buttons. */
export function AddRemoteScreen() {
  const { t } = useTranslation("motor");
  const { navigation, params, goTo } = useStep<"MotorSettingsRemoteControllerAdd">();
  const { ignoreDestination } = params;
  const { resumeItemId } = useBleWizard();
  // The item that the Bluetooth wizard resumes takes precedence over the one in the route's
  // params.
  const itemId = resumeItemId ?? params.itemId;
  // A hook must run on every render, so a missing id is replaced by -1 instead of skipping the
  // call.
  const { connected, statuses } = useObject(itemId ?? -1);
  const leaveWizard = useLeaveWizard();
  const { stage, start, end } = useRemoteLearning(itemId);

  // Serves the end of the learning as well as skipping it, both on the first page and when the
  // board is silent. Outside a wizard it just goes back. In one, a gate that is connected and has
  // Wi-Fi leaves the wizard, and any other goes on to ignoreDestination with its itemId.
  const finish = () => {
    if (!ignoreDestination) navigation.goBack();
    // A gate whose installation was broken off may have its Wi-Fi already.
    else if (connected && !lacksWifi(statuses)) leaveWizard();
    else goTo(ignoreDestination, { itemId });
  };
  /** In a wizard, leads back to the first page, which also lets the user go on without a remote control. */
  const giveUp = () => (ignoreDestination ? end() : navigation.goBack());
  // Unlike giveUp, this ends a running or failed learning without leaving the screen, in a wizard
  // or not; the screen is left from the idle page.
  const goBack = () => (stage === "idle" ? navigation.goBack() : end());
  // On the idle page the system's own back already leaves the screen, so the handler is needed in
  // the other stages only.
  useBackButton(stage !== "idle", goBack);

  // The Record type demands a page for each LearningStage, so a new stage doesn't compile until it
  // has one. The entries are functions, so that only the current stage's page is built.
  const pages: Record<LearningStage, () => React.ReactNode> = {
    idle: () => (
      <GuidePage
        picture="remoteHouse"
        title={t("BEFORE_STARTING")}
        body={t("ADD_REMOTE_PREPARE_DESCRIPTION")}
        buttons={
          <>
            <Button title={t("START_BUTTON")} onPress={start} />
            {ignoreDestination && <Button altStyle noBorder title={t("IGNORE_BUTTON")} onPress={finish} />}
          </>
        }
      />
    ),
    // Has no text yet: the request to press a button of the remote appears with the learning
    // stage, when the board is listening.
    starting: () => <GuidePage picture="remote" buttons={<Waiting />} />,
    learning: () => (
      <GuidePage
        picture="remote"
        title={t("ADD_REMOTE_PROGRAM_TITLE_FULL")}
        body={t("ADD_REMOTE_PROGRAM_DESCRIPTION_FULL")}
        buttons={<Waiting />}
      />
    ),
    learnt: () => (
      <GuidePage
        picture={
          <View style={styles.example}>
            <Illustration name="remoteExample" height={200} />
            <P centered>{t("ADD_REMOTE_EXAMPLE")}</P>
          </View>
        }
        title={t("ADD_REMOTE_COMPLETE_TITLE")}
        body={t("ADD_REMOTE_COMPLETE_BODY")}
        buttons={<Button title={t("translation:FINISH")} onPress={finish} />}
      >
        <Legend />
      </GuidePage>
    ),
    // Restarting calls start directly, without a return to the preparations on the idle page.
    failed: () => (
      <GuidePage
        picture="error"
        title={t("ERROR_DETAILS_TITLE")}
        body={t("ADD_REMOTE_ERROR_BODY")}
        buttons={
          <>
            <Button title={t("RESTART")} onPress={start} />
            <Button altStyle title={t("translation:CANCEL")} onPress={giveUp} />
          </>
        }
      />
    ),
    // Outside a wizard ignoreDestination is unset, so no onSkip is given and there is no step to
    // skip to.
    silent: () => <BoardSilent onRetry={start} onSkip={ignoreDestination && finish} />,
  };
  return (
    <WizardPage title={t("ADD_REMOTE_PROGRAM_HEADER")} goBack={goBack}>
      {pages[stage]()}
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  legend: { gap: space.s },
  row: { flexDirection: "row", alignItems: "center", gap: space.m },
  ring: { width: 20, height: 20, borderRadius: 10, borderWidth: 3 },
  example: { flex: 1, alignItems: "center" },
});
