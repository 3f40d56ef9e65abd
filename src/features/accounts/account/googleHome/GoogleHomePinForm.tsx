import { useTranslation } from "react-i18next";
import { object, string } from "yup";
import { colors } from "@/theme";
import { buildTestId, FormInput } from "@/ui";
import { message } from "../../forms/rules";
import { type FormProps, useForm } from "../../forms/useForm";

interface PinValues {
  /** `undefined` as long as there is no code and the user has typed none. */
  pin?: string;
}

interface GoogleHomePinFormProps extends FormProps<PinValues> {
  pin?: string;
  /** The field has its label raised from the start. */
  startWrapperFocused?: boolean;
}

const googleHomePinFormSchema = object({
  pin: string().min(4, message("PIN_TOO_SHORT")).required(message("INPUT_MANDATORY_FIELD")),
});

export function GoogleHomePinForm({ ref, pin, submit, startWrapperFocused }: GoogleHomePinFormProps) {
  const { t } = useTranslation();
  const initialValues: PinValues = { pin };
  const { field } = useForm({ ref, initialValues, schema: googleHomePinFormSchema, submit, draft: "pin" });
  return (
    <FormInput
      {...field("pin")}
      placeholder={t("account:GOOGLE_HOME_PIN_FORM_LABEL")}
      keyboardType="numeric"
      maxLength={4}
      returnKeyType="next"
      startWrapperFocused={startWrapperFocused}
      color={colors.black}
      bgColor={colors.white}
      addTestId={buildTestId("pin")}
    />
  );
}
