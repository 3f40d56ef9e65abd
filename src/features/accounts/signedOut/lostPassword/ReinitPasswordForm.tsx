import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { object } from "yup";
import { useTheme } from "@/theme";
import { buildTestId, FormInput } from "@/ui";
import { newPassword, sameAs } from "../../forms/rules";
import { type FormHandle, useForm } from "../../forms/useForm";

export interface ReinitPasswordValues {
  login: string;
  reinitCode: string;
  password: string;
  confirm: string;
}

interface ReinitPasswordFormProps {
  ref?: Ref<FormHandle>;
  login?: string;
  submit: (values: ReinitPasswordValues) => unknown;
  bgColor?: string;
}

export const reinitPasswordFormSchema = object({
  password: newPassword,
  confirm: sameAs("password", "SUBSCRIBRE_PASSWORDS_MUST_MATCH"),
});

export function ReinitPasswordForm({ ref, login = "", submit, bgColor }: ReinitPasswordFormProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const initialValues: ReinitPasswordValues = { login, reinitCode: "", password: "", confirm: "" };
  const { field, freeField } = useForm({ ref, initialValues, schema: reinitPasswordFormSchema, submit });
  const secret = {
    secureTextEntry: true,
    passwordToggle: true,
    autoComplete: "new-password",
    iconColor: theme.neutral_lighter,
    bgColor,
  } as const;

  return (
    <View>
      <FormInput
        {...freeField("reinitCode")}
        placeholder={t("ENTER_REINIT_CODE")}
        autoComplete="one-time-code"
        bgColor={bgColor}
        addTestId={buildTestId("reinitCode")}
      />
      <FormInput
        {...field("password")}
        {...secret}
        placeholder={t("Enter password")}
        addTestId={buildTestId("password")}
      />
      <FormInput
        {...field("confirm")}
        {...secret}
        placeholder={t("Confirm password")}
        addTestId={buildTestId("confirm")}
      />
    </View>
  );
}
