import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { CheckBlueToothScreen, useGuidePages } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { Button, GuidePage, PageIndicators, Pager, WizardPage } from "@/ui";

const steps = [1, 2];

/** What to see to before any board is installed. No step of its own follows: the guide ends in the catalogue. */
export function GuidePageScreen() {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const { navigation } = useStep();
  const { page, pagerProps, goNext, goBack } = useGuidePages(steps.length, "AddGenericProduct");
  return (
    <WizardPage title={`${t("GUIDE_TITLE")}GENERIC`} goBack={goBack}>
      <CheckBlueToothScreen onCancelBluetooth={navigation.goBack} />
      <Pager {...pagerProps}>
        {steps.map((step) => (
          <GuidePage
            key={step}
            picture="installation"
            step={`${t("STEP")} ${step}/${steps.length}`}
            title={t(`GUIDE_STEP_${step}_TITLE`)}
            body={t(`GUIDE_STEP_${step}_DESCRIPTION`)}
            buttons={<Button title={t("NEXT")} onPress={goNext} />}
          />
        ))}
      </Pager>
      <View style={styles.foot}>
        <PageIndicators currentPageIndex={page} maxPages={steps.length} color={theme.neutral_dark} />
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({ foot: { paddingHorizontal: space.xl, paddingBottom: space.s } });
