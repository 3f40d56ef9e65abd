import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Validation } from "@/animations/Validation";
import { reportLearnt } from "@/capabilities/boards";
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
  const gateId = createdId ?? itemId;

  // The way on doesn't wait for the server, nor this for somebody who goes on.
  useEffect(() => {
    if (gateId !== undefined) reportLearnt(gateId);
  }, [gateId]);
  const onPressOk = () => {
    // Whoever comes back here starts with the warning again.
    navigation.navigate("MotorAutoLearnStart");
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
