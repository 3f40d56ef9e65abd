import { useTranslation } from "react-i18next";
import { object } from "yup";
import { buildTestId, FormInput } from "@/ui";
import { emailAddress } from "../../forms/rules";
import { type FormProps, useForm } from "../../forms/useForm";

export interface LostPasswordValues {
  login: string;
}

interface LostPasswordFormProps extends FormProps<LostPasswordValues> {
  login?: string;
  bgColor?: string;
}

export const lostPasswordFormSchema = object({ login: emailAddress });

export function LostPasswordForm({ ref, login = "", submit, bgColor }: LostPasswordFormProps) {
  const { t } = useTranslation();
  const { field } = useForm({ ref, initialValues: { login }, schema: lostPasswordFormSchema, submit });
  return (
    <FormInput
      {...field("login")}
      placeholder={t("Enter email")}
      startWrapperFocused
      keyboardType="email-address"
      autoComplete="email"
      returnKeyType="next"
      bgColor={bgColor}
      addTestId={buildTestId("login")}
    />
  );
}
