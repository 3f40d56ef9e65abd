import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Validation } from "@/animations/Validation";
import { onboardingStatuses, reportLearnt } from "@/capabilities/boards";
import { useObject } from "@/device/useObject";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { space } from "@/theme";
import { Button, H1, WizardPage } from "@/ui";

/** The gate knows its way; its record is told so. */
export function AutoLearnCompleteScreen() {
  const { t } = useTranslation("motor");
  const { navigation, params, goTo } = useStep<"MotorAutoLearnComplete">();
  const leaveWizard = useLeaveWizard();
  const { next = "AddMotorSettingsHome", createdId, itemId } = params;
  const gate = useObject(createdId ?? itemId ?? -1);

  const onPressOk = () => {
    // Whoever comes back here starts with the warning again.
    navigation.navigate("MotorAutoLearnStart");
    if (gate.statuses?.[onboardingStatuses.STATUS_NAME] === onboardingStatuses.ON_BOARDING) {
      // The way on doesn't wait for the server.
      reportLearnt(gate.itemId);
    }
    if (next === "Accueil" || next === "productsScreen") leaveWizard();
    else goTo(next);
  };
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
