import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";
import { useStep } from "@/shell/navigation/useStep";
import { fontSizes, Text, useTheme } from "@/theme";
import { Button, GuidePage, P, ThemedSwitch, WizardPage } from "@/ui";

/** A further code for the same door bell. The cloud has no call for it yet, and the page says so. */
export function QrextraScreen() {
  const { t } = useTranslation("qrbasic");
  const { theme } = useTheme();
  const { navigation } = useStep();
  return (
    <WizardPage title={t("QR_EXTRA_PAGE_HEADER")} goBack={navigation.goBack}>
      <GuidePage
        buttons={
          <>
            <Button disabled title={t("QR_EXTRA_DOWNLOAD")} />
            <Button disabled altStyle title={t("QR_EXTRA_RENEW")} />
          </>
        }
      >
        <View style={styles.line}>
          <Text style={styles.label}>{t("QR_EXTRA_ACTIVATE")}</Text>
          <ThemedSwitch disabled value={false} accessibilityLabel={t("QR_EXTRA_ACTIVATE")} />
        </View>
        <P color={theme.neutral_dark}>{t("QR_EXTRA_TO_COME")}</P>
        <View style={styles.picture}>
          <Illustration name="qrCode" />
        </View>
      </GuidePage>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 44 },
  label: { flex: 1, fontSize: fontSizes.label, lineHeight: 22 },
  picture: { height: 240, opacity: 0.4 },
});
