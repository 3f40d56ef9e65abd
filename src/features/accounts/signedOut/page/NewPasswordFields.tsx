import { useTranslation } from "react-i18next";
import { useTheme } from "@/theme";
import { buildTestId, FormInput, type FormInputProps } from "@/ui";

interface NewPasswordFieldsProps {
  /** Returns the props of a field of the form. */
  field: (name: "password" | "confirm") => FormInputProps;
  bgColor?: string;
}

/** A new password, typed twice. */
export function NewPasswordFields({ field, bgColor }: NewPasswordFieldsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const secret = {
    secureTextEntry: true,
    passwordToggle: true,
    autoComplete: "new-password",
    iconColor: theme.neutral_lighter,
    bgColor,
  } as const;
  return (
    <>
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
    </>
  );
}
