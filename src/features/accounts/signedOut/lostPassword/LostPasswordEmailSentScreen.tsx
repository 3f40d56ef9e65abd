import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Button, H1, P } from "@/ui";
import { MailSentPicture } from "../page/MailSentPicture";
import { PageBody } from "../page/PageBody";
import { SignedOutFrame } from "../page/SignedOutFrame";
import { backToLogin, type LostPasswordPageProps } from "./routes";

export function LostPasswordEmailSentScreen({ navigation, route }: LostPasswordPageProps) {
  const { t } = useTranslation();
  return (
    <SignedOutFrame close={() => backToLogin(navigation)}>
      <PageBody>
        <View style={styles.content}>
          <MailSentPicture />
          <H1 centered>{t("account:MAIL_SEND")}</H1>
          <P centered style={styles.description}>
            {t("account:LOST_PASSWORD_MAIL_RECIEVED")}
          </P>
          <Button
            title={t("account:LOST_PASSWORD_CONTINUE")}
            onPress={() => navigation.navigate("LostPasswordRecoverForm", route.params)}
            testID="mail-received"
          />
        </View>
      </PageBody>
    </SignedOutFrame>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: "center", gap: 16 },
  description: { fontSize: 16, lineHeight: 24, marginBottom: 8 },
});
