import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { object } from "yup";
import { buildTestId, FormInput } from "@/ui";
import { newPassword, sameAs } from "../../forms/rules";
import { type FormProps, useForm } from "../../forms/useForm";
import { NewPasswordFields } from "../page/NewPasswordFields";

export interface ReinitPasswordValues {
  login: string;
  reinitCode: string;
  password: string;
  confirm: string;
}

interface ReinitPasswordFormProps extends FormProps<ReinitPasswordValues> {
  login?: string;
  bgColor?: string;
}

export const reinitPasswordFormSchema = object({
  password: newPassword,
  confirm: sameAs("password", "SUBSCRIBRE_PASSWORDS_MUST_MATCH"),
});

export function ReinitPasswordForm({ ref, login = "", submit, bgColor }: ReinitPasswordFormProps) {
  const { t } = useTranslation();
  const initialValues: ReinitPasswordValues = { login, reinitCode: "", password: "", confirm: "" };
  const { field, freeField } = useForm({ ref, initialValues, schema: reinitPasswordFormSchema, submit });
  return (
    <View>
      <FormInput
        {...freeField("reinitCode")}
        placeholder={t("ENTER_REINIT_CODE")}
        autoComplete="one-time-code"
        bgColor={bgColor}
        addTestId={buildTestId("reinitCode")}
      />
      <NewPasswordFields field={field} bgColor={bgColor} />
    </View>
  );
}
