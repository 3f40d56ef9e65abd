/*
 * Draws the motor test whose state and orders live in `useMotorTest`. The hook's `page` picks the
 * intro, one leaf's page or the success page, and the buttons call back into the hook, which
 * changes the step or the page. If the board falls silent, a retry page takes the place of them
 * all. Both skipping the test and finishing it lead to the same next step.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { BoardSilent, GatePage, useBleWizard, useIsSliding } from "@/capabilities/boards/pages";
import { Illustration, pictograms } from "@/icons";
import { useInFront } from "@/shell/navigation/useInFront";
import { useStep } from "@/shell/navigation/useStep";
import { colors, useTheme } from "@/theme";
import { Button, GuidePage, usePagerAutoRewind } from "@/ui";
import { LEAF_SEEN, TestMotorPage } from "./TestMotorPage";
import { type MotorId, useMotorTest } from "./useMotorTest";

function OpenGate({ isSliding }: { isSliding: boolean }) {
  const { theme } = useTheme();
  return (
    <View style={styles.picture}>
      <Illustration name={isSliding ? "slidingGateOpen" : "swingGateOpen"} />
      <View style={[styles.tick, { backgroundColor: theme.success_medium }]}>
        <pictograms.check size={40} color={colors.white} />
      </View>
    </View>
  );
}

/** Checks the wiring: the board opens each leaf, and the user says whether it did. */
export function MotorTestScreen() {
  const { t } = useTranslation("motor");
  const { navigation, params, goTo } = useStep<"AddMotorTest">();
  const isSliding = useIsSliding();
  const { resumeItemId } = useBleWizard();
  const inFront = useInFront();
  // Runs if the gate turns out to have learnt its way already: the wizard then goes straight to
  // the completion page of the self-learning. `createdId` takes undefined where the wizard holds
  // null.
  const test = useMotorTest(isSliding, async () => {
    await inFront();
    navigation.navigate("MotorAutoLearnStack", {
      screen: "MotorAutoLearnComplete",
      params: { createdId: resumeItemId ?? undefined },
    });
  });
  const { rewind } = test;
  // The test has no pager, so the hook gets a ref-like object whose one method sets the page back
  // to the intro. `rewind` keeps its identity between renders, and the memo therefore keeps this
  // object the same too.
  usePagerAutoRewind(
    navigation,
    useMemo(() => ({ current: { setPageWithoutAnimation: rewind } }), [rewind]),
  );

  const goParameters = () => goTo(params.next ?? "MotorAutoLearnStack");
  // Does nothing if the step was opened without a `goBackDestination`.
  const close = () => params.goBackDestination && goTo(params.goBackDestination);

  // Binds the hook's actions to one leaf, so that `TestMotorPage` needs to know nothing of the
  // other leaf's test. Only `confirmSingleLeaf` takes no motor, as it is about the whole gate.
  const motorPage = (motorId: MotorId) => (
    <TestMotorPage
      motorId={motorId}
      isSliding={isSliding}
      onOrder={() => test.test(motorId)}
      onStop={() => test.stop(motorId)}
      step={test.tests[motorId].step}
      isStopped={test.tests[motorId].isStopped}
      onOpened={() => test.confirm(motorId)}
      onNotOpened={() => test.refuse(motorId)}
      onSingleLeaf={test.confirmSingleLeaf}
      onStartOver={() => test.startOver(motorId)}
    />
  );
  // The keys are the values that the hook's `page` can take. They hold functions, so that only the
  // page on show is built.
  const pages = {
    intro: () => (
      <GuidePage
        picture={isSliding ? "slidingGateOpening" : "swingGateOpening"}
        title={t("TEST_TITLE")}
        body={t("TEST_DESCRIPTION")}
        buttons={
          <>
            <Button
              title={t("TEST_BUTTON_TEST")}
              disabled={!test.isBlePaired}
              showsAfter={LEAF_SEEN}
              onPress={() => test.test("M1")}
            />
            <Button altStyle noBorder title={t("TEST_BUTTON_IGNORE")} onPress={goParameters} />
          </>
        }
      />
    ),
    testM1: () => motorPage("M1"),
    testM2: () => motorPage("M2"),
    testComplete: () => (
      <GuidePage
        picture={<OpenGate isSliding={isSliding} />}
        title={t("TEST_MOTOR_SUCCESS_TITLE")}
        body={t("TEST_MOTOR_SUCCESS_DESCRIPTION")}
        buttons={<Button title={t("TEST_MOTOR_SUCCESS_BUTTON")} onPress={goParameters} />}
      />
    ),
  };
  const { M1, M2 } = test.tests;
  // Either leaf's step is enough. Once the first leaf is confirmed, M1 is back at "ready" and M2
  // is "waiting", so `hasStop` is false until M2 reaches "closing", "question" or "again".
  const stoppable = ["closing", "question", "again"];
  // A silent board can be skipped only from the intro. Once a leaf's test has begun, the retry is
  // the only button offered here.
  return (
    <GatePage
      title={t("TEST_HEADER_TITLE")}
      closeAction={close}
      orders={test.orders}
      isSilent={test.isSilent}
      hasStop={stoppable.includes(M1.step) || stoppable.includes(M2.step)}
    >
      {test.isSilent ? (
        <BoardSilent onRetry={test.retry} onSkip={test.page === "intro" ? goParameters : undefined} />
      ) : (
        pages[test.page]()
      )}
    </GatePage>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, alignItems: "center", justifyContent: "center" },
  tick: {
    position: "absolute",
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: "center",
    justifyContent: "center",
  },
});
