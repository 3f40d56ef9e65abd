import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { object } from "yup";
import { useTheme } from "@/theme";
import { buildTestId, FormInput } from "@/ui";
import { emailAddress, sameAs, shortNewPassword } from "../../forms/rules";
import { type FormHandle, useForm } from "../../forms/useForm";

export interface SubscribeValues {
  name: string;
  firstname: string;
  login: string;
  password: string;
  confirm: string;
}

interface SubscribeFormProps {
  ref?: Ref<FormHandle>;
  submit: (values: SubscribeValues) => unknown;
  bgColor?: string;
}

export const subscribeFormSchema = object({
  login: emailAddress,
  password: shortNewPassword,
  confirm: sameAs("password", "SUBSCRIBRE_PASSWORDS_MUST_MATCH"),
});

const initialValues: SubscribeValues = { name: "", firstname: "", login: "", password: "", confirm: "" };

export function SubscribeForm({ ref, submit, bgColor }: SubscribeFormProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { field } = useForm({ ref, initialValues, schema: subscribeFormSchema, submit });
  const secret = {
    secureTextEntry: true,
    passwordToggle: true,
    autoComplete: "new-password",
    iconColor: theme.neutral_lighter,
    bgColor,
  } as const;

  return (
    <View>
      <FormInput {...field("name")} placeholder={t("NAME")} autoComplete="name-family" bgColor={bgColor} />
      <FormInput
        {...field("firstname")}
        placeholder={t("FIRSTNAME")}
        autoComplete="name-given"
        bgColor={bgColor}
      />
      <FormInput
        {...field("login")}
        placeholder={t("Enter email")}
        keyboardType="email-address"
        autoComplete="email"
        bgColor={bgColor}
        addTestId={buildTestId("email")}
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
