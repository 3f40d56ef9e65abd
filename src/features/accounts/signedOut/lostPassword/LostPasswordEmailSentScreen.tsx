import { useTranslation } from "react-i18next";
import { Button } from "@/ui";
import { MailSentBody } from "../page/MailSentBody";
import { LostPasswordFrame } from "./LostPasswordFrame";
import type { LostPasswordPageProps } from "./pageProps";

export function LostPasswordEmailSentScreen({ navigation, route }: LostPasswordPageProps) {
  const { t } = useTranslation();
  return (
    <LostPasswordFrame navigation={navigation}>
      <MailSentBody text={t("account:LOST_PASSWORD_MAIL_RECIEVED")}>
        <Button
          title={t("account:LOST_PASSWORD_CONTINUE")}
          onPress={() => navigation.navigate("LostPasswordRecoverForm", route.params)}
          testID="mail-received"
        />
      </MailSentBody>
    </LostPasswordFrame>
  );
}
