import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { useUser } from "@/shell/UserContext";
import { ChangeSheet } from "../changeSheet/ChangeSheet";
import { type ChangeSheetHandle, useChangeSteps } from "../changeSheet/useChangeSteps";
import { UpdatePasswordForm, type UpdatePasswordValues } from "./UpdatePasswordForm";

/** Changes the password, with the old one or with a mailed code. */
export function ChangePasswordSheet({ ref }: { ref?: Ref<ChangeSheetHandle> }) {
  const { t } = useTranslation();
  const { askCode, changePassword } = useUser();
  const steps = useChangeSteps(t("account:UPDATE_PASSWORD_DONE"), ref);

  const submit = (values: UpdatePasswordValues) =>
    steps.submit(async () => {
      await changePassword({ ...values });
      return "done";
    });

  return (
    <ChangeSheet
      steps={steps}
      title={t("UPDATE_PASSWORD_SCREEN_TITLE")}
      askCode={askCode}
      renderForm={(useCode, form) => (
        <UpdatePasswordForm
          ref={form}
          useCode={useCode}
          submit={submit}
          onPasswordForgotten={() => steps.mailCode(askCode, "codeSent")}
        />
      )}
    />
  );
}
