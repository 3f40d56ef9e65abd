import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { outageKey } from "@/shell/tellFailure";
import { useTheme } from "@/theme";
import { useDialog } from "@/ui";
import { SubmitButton } from "../../forms/SubmitButton";
import type { FormHandle } from "../../forms/useForm";
import { LostPasswordFormPage } from "./LostPasswordFormPage";
import type { LostPasswordPageProps } from "./pageProps";
import { ReinitPasswordForm, type ReinitPasswordValues } from "./ReinitPasswordForm";

/** Takes the mailed code and the new password. */
export function ReinitPasswordScreen({ navigation, route }: LostPasswordPageProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dialog = useDialog();
  const form = useRef<FormHandle>(null);
  const login = route.params?.login ?? "";

  const tellFailure = (title: string, body?: string) => dialog.tell({ title, body });

  async function submit({ reinitCode, password }: ReinitPasswordValues) {
    const { errCode, errMsg } = await Api.reinitPassword(login, reinitCode, password);
    if (errCode === 403) return tellFailure(t("USER_CODE_ERROR_TITLE"), t("USER_CODE_ERROR_BODY"));
    const outage = outageKey(errCode);
    if (outage) return tellFailure(t(outage));
    if (errCode !== 200) tellFailure(`${t("UNEXPECTED_ERROR_OCCURED")} ${errCode}`, errMsg);
  }

  return (
    <LostPasswordFormPage
      navigation={navigation}
      title={t("account:REINIT_PASSWORD_TITLE")}
      description={t("account:REINIT_PASSWORD_DESCRIPTION")}
    >
      <ReinitPasswordForm ref={form} login={login} submit={submit} bgColor={theme.primary_2_darker} />
      <SubmitButton form={form} title={t("account:REINIT_PASSWORD_SUBMIT")} testID="reinit-submit" />
    </LostPasswordFormPage>
  );
}
