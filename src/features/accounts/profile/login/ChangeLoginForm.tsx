import { useTranslation } from "react-i18next";
import { type AnyObjectSchema, object } from "yup";
import { buildTestId } from "@/ui";
import { emailAddress, mailedCode } from "../../forms/rules";
import type { FormProps } from "../../forms/useForm";
import { ChangeField, MailedCodeField } from "../changeForm/ChangeField";
import { useChangeForm } from "../changeForm/useChangeForm";

export interface ChangeLoginValues {
  newLogin: string;
  code: string;
}

interface ChangeLoginFormProps extends FormProps<ChangeLoginValues> {
  /** Asks for the mailed code in place of the new address. */
  useCode?: boolean;
}

const emailSchema: AnyObjectSchema = object({ newLogin: emailAddress });
const codeSchema: AnyObjectSchema = object({ code: mailedCode });
const initialValues: ChangeLoginValues = { newLogin: "", code: "" };

export function ChangeLoginForm({ ref, useCode, submit }: ChangeLoginFormProps) {
  const { t } = useTranslation();
  const schema = useCode ? codeSchema : emailSchema;
  const { field } = useChangeForm({ ref, initialValues, schema, submit });
  if (useCode) return <MailedCodeField {...field("code")} />;
  return (
    <ChangeField
      {...field("newLogin")}
      placeholder={t("Enter email")}
      keyboardType="email-address"
      autoComplete="email"
      addTestId={buildTestId("email")}
    />
  );
}
