import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { object } from "yup";
import { buildTestId, FormInput } from "@/ui";
import { emailAddress, newPasswordUpTo50, sameAs } from "../../forms/rules";
import { type FormProps, useForm } from "../../forms/useForm";
import { NewPasswordFields } from "../page/NewPasswordFields";

export interface SubscribeValues {
  name: string;
  firstname: string;
  login: string;
  password: string;
  confirm: string;
}

interface SubscribeFormProps extends FormProps<SubscribeValues> {
  bgColor?: string;
}

export const subscribeFormSchema = object({
  login: emailAddress,
  password: newPasswordUpTo50,
  confirm: sameAs("password", "SUBSCRIBRE_PASSWORDS_MUST_MATCH"),
});

const initialValues: SubscribeValues = { name: "", firstname: "", login: "", password: "", confirm: "" };
const secrets = ["password", "confirm"];

export function SubscribeForm({ ref, submit, bgColor }: SubscribeFormProps) {
  const { t } = useTranslation();
  const { field, freeField } = useForm({
    ref,
    initialValues,
    schema: subscribeFormSchema,
    submit,
    draft: "subscribe",
    secrets,
  });
  return (
    <View>
      <FormInput
        {...freeField("name")}
        placeholder={t("NAME")}
        autoComplete="family-name"
        bgColor={bgColor}
      />
      <FormInput
        {...freeField("firstname")}
        placeholder={t("FIRSTNAME")}
        autoComplete="given-name"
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
      <NewPasswordFields field={field} bgColor={bgColor} />
    </View>
  );
}
