import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { useTheme } from "@/theme";
import { BottomSheetFormInput, buildTestId } from "@/ui";

type ChangeFieldProps = ComponentProps<typeof BottomSheetFormInput>;

/** A field of the forms that change the password or the e-mail address. */
export function ChangeField(props: ChangeFieldProps) {
  const { theme } = useTheme();
  return (
    <BottomSheetFormInput
      color={theme.onBody}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="next"
      {...props}
    />
  );
}

/** The field for the code that the cloud has mailed. */
export function MailedCodeField(props: ChangeFieldProps) {
  const { t } = useTranslation();
  return (
    <ChangeField
      {...props}
      placeholder={t("ENTER_USERCODE")}
      autoComplete="one-time-code"
      addTestId={buildTestId("password")}
    />
  );
}
