import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Api } from "@/cloud/Api";
import { showToast } from "@/platform/toasts";
import { useTheme } from "@/theme";
import { buildTestId, H1, P } from "@/ui";
import { outageKey } from "../../forms/failureText";
import { SubmitButton } from "../../forms/SubmitButton";
import type { FormHandle } from "../../forms/useForm";
import { PageBody } from "../page/PageBody";
import { SignedOutFrame } from "../page/SignedOutFrame";
import { LostPasswordForm, type LostPasswordValues } from "./LostPasswordForm";
import { backToLogin, type LostPasswordPageProps } from "./routes";

export function LostPasswordEmailScreen({ navigation, route }: LostPasswordPageProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const form = useRef<FormHandle>(null);

  async function submit({ login }: LostPasswordValues) {
    const result = await Api.recoverPassword(login);
    // Any answer of the service's own moves on: it must not tell who has an account.
    const outage = result && outageKey(result.errCode);
    if (outage) showToast(t(outage));
    else navigation.navigate("LostPasswordEmailSent", { login });
  }

  return (
    <SignedOutFrame close={() => backToLogin(navigation)}>
      <PageBody>
        <View style={styles.content}>
          <H1 {...buildTestId("activateServerSelection")}>{t("account:LOST_PASSWORD_TITLE")}</H1>
          <P style={styles.description}>{t("account:LOST_PASWWORD_DESCRIPTION")}</P>
          <LostPasswordForm
            ref={form}
            login={route.params?.login}
            submit={submit}
            bgColor={theme.primary_2_darker}
          />
          <SubmitButton form={form} title={t("account:LOST_PASSWORD_SUBMIT")} testID="recover-submit" />
        </View>
      </PageBody>
    </SignedOutFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  description: { fontSize: 16, lineHeight: 24, marginBottom: 8 },
});
