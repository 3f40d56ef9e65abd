import { type Ref, useRef } from "react";
import { useTranslation } from "react-i18next";
import { succeeded } from "@/cloud/results";
import { useUser } from "@/shell/UserContext";
import { ChangeSheet } from "../changeSheet/ChangeSheet";
import { type ChangeSheetHandle, useChangeSteps } from "../changeSheet/useChangeSteps";
import { ChangeLoginForm, type ChangeLoginValues } from "./ChangeLoginForm";

/** Changes the address that the user signs in with: a code is mailed to the new one. */
export function ChangeLoginSheet({ ref }: { ref?: Ref<ChangeSheetHandle> }) {
  const { t } = useTranslation();
  const { changeLogin } = useUser();
  const steps = useChangeSteps(t("account:UPDATE_LOGIN_DONE"), ref);
  const newLogin = useRef("");

  async function send(login: string, userCode?: string) {
    const result = await changeLogin({ newLogin: login, ...(userCode && { userCode }) });
    if (!succeeded(result)) return Promise.reject(result || { errCode: -1 });
  }

  const submitLogin = (values: ChangeLoginValues) =>
    steps.submit(async () => {
      await send(values.newLogin);
      newLogin.current = values.newLogin;
      return "codeSent";
    });
  const submitCode = ({ code }: ChangeLoginValues) =>
    steps.submit(async () => {
      await send(newLogin.current, code);
      return "done";
    });

  return (
    <ChangeSheet
      steps={steps}
      title={t("account:UPDATE_LOGIN_MODAL_TITLE")}
      askCode={() => send(newLogin.current)}
      renderForm={(useCode, form) => (
        <ChangeLoginForm ref={form} useCode={useCode} submit={useCode ? submitCode : submitLogin} />
      )}
    />
  );
}
