import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { BoardSilent, isReadable, useBleWizard, useBoardTask } from "@/capabilities/boards/pages";
import { useInFront } from "@/shell/navigation/useInFront";
import { useStep } from "@/shell/navigation/useStep";
import { useTheme } from "@/theme";
import { pause } from "@/timing";
import { Answers, GuidePage, P, Waiting, WizardPage } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";

/** Within this time, in ms, a board without photocells falls back to closing on demand. */
const FALL_BACK_TIME = 4000;

/** Asks whether the gate shall close by itself, which only a gate with photocells may. */
export function MotorAutoClose() {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const dialog = useDialog();
  const { read, write } = useBleWizard();
  const { navigation, params, goTo } = useStep<"AddMotorAutoClose">();
  const board = useBoardTask();
  const inFront = useInFront();
  const isAnswered = useRef(false);
  const [isSetting, setSetting] = useState(false);

  const goNextScreen = async () => {
    await inFront();
    if (params.next) goTo(params.next);
  };
  const showConfirmNear = async () => {
    const isGoingOn = await dialog.ask({
      hideCloseButton: true,
      title: t("AUTOCLOSE_SORRY_TITLE"),
      body: t("AUTOCLOSE_SORRY_DESCRIPTION"),
      yes: t("translation:OK"),
    });
    if (isGoingOn) goNextScreen();
  };

  const setMode = async (value: 0 | 1) => {
    await write("PHOTOCELL_OPEN_CHECK", String(value)).catch(() => undefined);
    await read("PHOTOCELL_OPEN_CHECK");
    await write("GATE_MODE", String(value));
    if (value === 1) {
      await pause(FALL_BACK_TIME);
      // Without connecting, which would open a dialog: the page itself tells that the board is silent.
      const mode = await read("GATE_MODE", true);
      // A silent board hasn't refused: the gate may close by itself all the same.
      if (!isReadable(mode)) throw new Error("No mode");
      if (Number(mode) !== 1) {
        showConfirmNear();
        return;
      }
    }
    goNextScreen();
  };
  const follow = async (task: () => Promise<unknown> | undefined) => {
    isAnswered.current = true;
    setSetting(true);
    await task();
    isAnswered.current = false;
    setSetting(false);
  };
  const onAnswerSelect = (value: 0 | 1) => {
    if (!isAnswered.current) follow(() => board.run(() => setMode(value)));
  };

  const answers = [
    { label: t("AUTOCLOSE_QUESTION_1"), value: 1 as const },
    { label: t("AUTOCLOSE_QUESTION_2"), value: 0 as const },
  ];
  return (
    <WizardPage title={t("PARAMETERS")} goBack={navigation.goBack}>
      {board.isSilent ? (
        <BoardSilent onRetry={() => follow(board.retry)} />
      ) : (
        <GuidePage picture="car" title={t("AUTOCLOSE_TITLE")} buttons={isSetting && <Waiting />}>
          <Answers datas={{ answers }} onAnswerSelect={onAnswerSelect} />
          <P color={theme.neutral_dark}>{t("AUTOCLOSE_TIP")}</P>
        </GuidePage>
      )}
    </WizardPage>
  );
}
