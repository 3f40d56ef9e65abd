import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { RichText } from "@/i18n/RichText";
import { links } from "@/platform/links";
import { useUser } from "@/shell/UserContext";
import { useStopAssistance } from "@/shell/useStopAssistance";
import { space, Text, useTheme } from "@/theme";
import { Button, H2, P } from "@/ui";
import { ScreenContainer } from "../../profile";

export function ClientServiceScreen() {
  const { t } = useTranslation();
  const { assInProgress } = useUser();

  const call = () => links.openDialer(t("account:CLIENT_SERVICE_PHONE_NUMBER"));
  const write = () =>
    links.openMail({
      to: t("account:CLIENT_SERVICE_MAIL_ADDRESS"),
      subject: t("account:CLIENT_SERVICE_MAIL_SUBJECT"),
      body: "",
    });

  return (
    <ScreenContainer headerTitle={t("account:CLIENT_SERVICE")}>
      <View style={styles.blocks}>
        {assInProgress && <RunningAccess />}
        <Contact
          title={t("account:CLIENT_SERVICE_PHONE_TITLE")}
          description={t("account:CLIENT_SERVICE_PHONE_DESCRIPTION")}
        >
          <Button altStyle title={t("account:CALL_CLIENT_SERVICE_BUTTON")} onPress={call} />
        </Contact>
        <Contact
          title={t("account:CLIENT_SERVICE_MAIL_TITLE")}
          description={t("account:CLIENT_SERVICE_MAIL_DESCRIPTION")}
        >
          <Button altStyle title={t("account:MAIL_TO_CLIENT_SERVICE_BUTTON")} onPress={write} />
        </Contact>
      </View>
    </ScreenContainer>
  );
}

/** What the customer service is doing in the account, and how to end it. */
function RunningAccess() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const stopAssistance = useStopAssistance();
  const readMore = () => links.openBrowser(t("account:ALLOWED_ACCESS_RUNNING_DESCRIPTION_LINK"));
  return (
    <View style={[styles.running, { backgroundColor: theme.warning_lighter }]}>
      <H2>{t("account:ALLOWED_ACCESS_RUNNING_TITLE")}</H2>
      <P style={styles.description}>
        <RichText i18nKey="account:ALLOWED_ACCESS_RUNNING_DESCRIPTION">
          account:ALLOWED_ACCESS_RUNNING_DESCRIPTION
          <Text role="link" onPress={readMore} style={styles.link} />
        </RichText>
      </P>
      <Button title={t("account:STOP_CLIENT_SERVICE_ACCESS")} onPress={stopAssistance} />
    </View>
  );
}

interface ContactProps {
  title: string;
  description: string;
  children: ReactNode;
}

function Contact({ title, description, children }: ContactProps) {
  return (
    <View>
      <H2>{title}</H2>
      <P style={styles.description}>{description}</P>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 40 },
  running: { borderRadius: 16, padding: space.l },
  description: { marginTop: space.s, marginBottom: space.l },
  link: { textDecorationLine: "underline" },
});
