import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { CheckBlueToothScreen, useBleWizard, useGuidePages } from "@/capabilities/boards/pages";
import { findEntry } from "@/config/findEntry";
import type { IllustrationName } from "@/icons";
import { phoneOS } from "@/platform/phoneOS";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { Button, GuidePage, PageIndicators, Pager, WizardPage } from "@/ui";

const engagingMotor: Record<string, IllustrationName> = {
  "QVN-438101": "jackMotor",
  "QVN-438102": "slidingMotor",
  "QVN-438103": "swingMotor",
};

/** How to ready the kit that was found, before its motors move. */
export function MotorGuidePageScreen() {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const { deviceBluetoothName: kit, resumeItemId } = useBleWizard();
  const { navigation, params } = useStep<"AddMotorGuide">();

  const pages: { picture?: IllustrationName; text: string }[] = [
    { picture: "installation", text: "GUIDE_STEP_1" },
    { picture: "wifiPassword", text: "TAKE_YOUR_WIFI_PASSWORD" },
    { picture: findEntry(engagingMotor, kit ?? undefined), text: `GUIDE_STEP_2_${kit}` },
    { picture: kit === "QVN-438102" ? "slidingGateOpening" : "swingGateOpening", text: "GUIDE_STEP_3" },
  ];
  // The after-sales way may have ended on the very step that led here, before the gate was registered.
  const next = resumeItemId === null ? "CreateOnServerFirst" : (params.next ?? "AddMotorTest");
  const { page, pagerProps, goNext, goBack, leave } = useGuidePages(pages.length, next);

  return (
    <WizardPage title={t("GUIDE_TITLE")} goBack={goBack}>
      {phoneOS() === "android" && <CheckBlueToothScreen onCancelBluetooth={navigation.goBack} />}
      <Pager {...pagerProps}>
        {pages.map(({ picture, text }) => (
          <GuidePage
            key={text}
            picture={picture}
            title={t(`${text}_TITLE`)}
            body={t([`${text}_DESCRIPTION`, `${text}_BODY`])}
            buttons={<Button title={t("NEXT")} onPress={goNext} />}
          />
        ))}
      </Pager>
      <View style={styles.foot}>
        <PageIndicators currentPageIndex={page} maxPages={pages.length} color={theme.neutral_dark} />
        <Button altStyle noBorder title={t("TEST_BUTTON_IGNORE")} onPress={leave} />
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  foot: { paddingHorizontal: space.xl, paddingBottom: space.s, gap: space.s },
});
