import { useTranslation } from "react-i18next";
import { buildTestId, FormInput } from "@/ui";
import { type FormProps, useForm } from "../../forms/useForm";

export interface UserCodeValues {
  userCode: string;
}

interface UserCodeFormProps extends FormProps<UserCodeValues> {
  bgColor?: string;
}

/** Any code is sent: only the cloud knows what a good one looks like. */
export function UserCodeForm({ ref, submit, bgColor }: UserCodeFormProps) {
  const { t } = useTranslation();
  const { freeField } = useForm({ ref, initialValues: { userCode: "" }, submit });
  return (
    <FormInput
      {...freeField("userCode")}
      placeholder={t("ENTER_USERCODE")}
      autoComplete="one-time-code"
      bgColor={bgColor}
      addTestId={buildTestId("userCode")}
    />
  );
}
