import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { type AnyObjectSchema, object, string } from "yup";
import { useTheme } from "@/theme";
import { BottomSheetFormInput, buildTestId } from "@/ui";
import { emailAddress, message } from "../../forms/rules";
import { type FormHandle, useForm } from "../../forms/useForm";

export interface ChangeLoginValues {
  newLogin: string;
  code: string;
}

interface ChangeLoginFormProps {
  ref?: Ref<FormHandle>;
  /** Takes the mailed code in place of the new address. */
  useCode?: boolean;
  submit: (values: ChangeLoginValues) => unknown;
}

const emailSchema: AnyObjectSchema = object({ newLogin: emailAddress });
const codeSchema: AnyObjectSchema = object({
  code: string().required(message("CODE_INPUT_MANDATORY_FIELD")),
});
const initialValues: ChangeLoginValues = { newLogin: "", code: "" };

export function ChangeLoginForm({ ref, useCode, submit }: ChangeLoginFormProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { field } = useForm({
    ref,
    initialValues,
    schema: useCode ? codeSchema : emailSchema,
    submit,
    toast: { position: "top", backgroundColor: theme.critical_dark },
  });
  const look = { color: theme.onBody, autoCapitalize: "none", returnKeyType: "next" } as const;

  return useCode ? (
    <BottomSheetFormInput
      {...field("code")}
      {...look}
      placeholder={t("ENTER_USERCODE")}
      autoComplete="one-time-code"
      addTestId={buildTestId("password")}
    />
  ) : (
    <BottomSheetFormInput
      {...field("newLogin")}
      {...look}
      placeholder={t("Enter email")}
      keyboardType="email-address"
      autoComplete="email"
      addTestId={buildTestId("email")}
    />
  );
}
