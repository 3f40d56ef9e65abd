import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Validation } from "@/animations/Validation";
import { reportLearnt } from "@/capabilities/boards";
import { useInsteadOfBack } from "@/shell/navigation/useInsteadOfBack";
import { useStep } from "@/shell/navigation/useStep";
import { space } from "@/theme";
import { Button, H1, WizardPage } from "@/ui";
import { useWayOn } from "./useWayOn";

/** Tells the user that the gate has learnt its way, and notes this in the gate's record. */
export function AutoLearnCompleteScreen() {
  const { t } = useTranslation("motor");
  const { params } = useStep<"MotorAutoLearnComplete">();
  const { createdId, itemId } = params;
  const gateId = createdId ?? itemId;

  // Not awaited: the user can go on at once, and leaving the page doesn't cancel the report.
  useEffect(() => {
    if (gateId !== undefined) reportLearnt(gateId);
  }, [gateId]);
  const onPressOk = useWayOn();
  // Going back would lead to another run.
  useInsteadOfBack(true, onPressOk);
  return (
    <WizardPage noHeader>
      <View style={styles.page}>
        <View style={styles.animation}>
          <Validation />
        </View>
        <H1 centered>{t("AUTOLEARN_COMPLETE")}</H1>
        <Button title={t("CONTINUE")} onPress={onPressOk} />
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", padding: space.xl, gap: space.xl },
  animation: { width: 200, height: 200, alignSelf: "center" },
});
