import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { outageKey } from "@/shell/tellFailure";
import { useTheme } from "@/theme";
import { useDialog } from "@/ui";
import { SubmitButton } from "../../forms/SubmitButton";
import type { FormHandle } from "../../forms/useForm";
import { LostPasswordFormPage } from "./LostPasswordFormPage";
import type { LostPasswordPageProps } from "./pageProps";
import { ReinitPasswordForm, type ReinitPasswordValues } from "./ReinitPasswordForm";

/** Asks for the mailed code and the new password. */
export function ReinitPasswordScreen({ navigation, route }: LostPasswordPageProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dialog = useDialog();
  const form = useRef<FormHandle>(null);
  const login = route.params?.login ?? "";

  /** The last code whose request got no answer. A code works only once, so this one may be used up. */
  const doubtfulCode = useRef("");

  const tellFailure = (title: string, body?: string) => dialog.tell({ title, body });

  async function submit({ reinitCode, password }: ReinitPasswordValues) {
    const result = await Api.reinitPassword(login, reinitCode, password);
    const { errCode, errMsg = "", errHelp, isOvertaken } = result;
    if (errCode === 200 || isOvertaken) return;
    const outage = outageKey(errCode);
    const title = outage ? t(outage) : `${t("UNEXPECTED_ERROR_OCCURED")} ${errCode}`;
    // The code was right, and the message tells whether the old password still holds.
    if (errHelp) return tellFailure(title, t(`account:${errMsg.toUpperCase()}`));
    if (errCode === 403 && reinitCode === doubtfulCode.current) {
      if (succeeded(await Api.recoverPassword(login))) return tellFailure(t("account:MAIL_SEND"));
    }
    if (outage) doubtfulCode.current = reinitCode;
    if (errCode === 403) return tellFailure(t("USER_CODE_ERROR_TITLE"), t("USER_CODE_ERROR_BODY"));
    tellFailure(title, outage ? undefined : errMsg);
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
