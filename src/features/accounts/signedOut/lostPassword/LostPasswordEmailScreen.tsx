import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { showToast } from "@/platform/toasts";
import { outageKey } from "@/shell/tellFailure";
import { useTheme } from "@/theme";
import { SubmitButton } from "../../forms/SubmitButton";
import type { FormHandle } from "../../forms/useForm";
import { LostPasswordForm, type LostPasswordValues } from "./LostPasswordForm";
import { LostPasswordFormPage } from "./LostPasswordFormPage";
import type { LostPasswordPageProps } from "./pageProps";

export function LostPasswordEmailScreen({ navigation, route }: LostPasswordPageProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const form = useRef<FormHandle>(null);

  async function submit({ login }: LostPasswordValues) {
    const result = await Api.recoverPassword(login);
    // The next page opens even if the cloud refuses: the refusal would otherwise tell who has no account.
    const outage = result && outageKey(result.errCode);
    if (outage) showToast(t(outage));
    else navigation.navigate("LostPasswordEmailSent", { login });
  }

  return (
    <LostPasswordFormPage
      navigation={navigation}
      title={t("account:LOST_PASSWORD_TITLE")}
      description={t("account:LOST_PASWWORD_DESCRIPTION")}
    >
      <LostPasswordForm
        ref={form}
        login={route.params?.login}
        submit={submit}
        bgColor={theme.primary_2_darker}
      />
      <SubmitButton form={form} title={t("account:LOST_PASSWORD_SUBMIT")} testID="recover-submit" />
    </LostPasswordFormPage>
  );
}
