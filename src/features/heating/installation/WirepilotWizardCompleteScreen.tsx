import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { useMyTools } from "@/device/useMyTools";
import { Pressable } from "@/platform/press";
import { useStep } from "@/shell/navigation/useStep";
import { pairingRemove } from "@/store/actions";
import { useAppDispatch } from "@/store/hooks";
import { space } from "@/theme";
import { H1, WizardPage } from "@/ui";

/** The module is installed: a tap anywhere leads home. */
export function WirepilotWizardCompleteScreen() {
  const { t } = useTranslation("wirepilot");
  const { params } = useStep<"AddWirepiloteEZSP_Wizard_complete">();
  const dispatch = useAppDispatch();
  const { navigateToNewProduct } = useMyTools();
  const end = () => {
    dispatch(pairingRemove(params.itemId));
    navigateToNewProduct();
  };
  return (
    <WizardPage noHeader>
      <Pressable accessibilityRole="button" style={styles.page} onPress={end}>
        {/* Android names the button by its texts, but for those that are reached on their own. */}
        <H1 centered accessible={false}>
          {t("PAIRING_COMPLETE")}
        </H1>
      </Pressable>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", padding: space.xl },
});
