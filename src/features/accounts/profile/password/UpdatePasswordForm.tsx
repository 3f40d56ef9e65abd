import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { type AnyObjectSchema, object, string } from "yup";
import { Pressable } from "@/platform/press";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { buildTestId } from "@/ui";
import { mailedCode, message, newPasswordUpTo50, sameAs } from "../../forms/rules";
import type { FormProps } from "../../forms/useForm";
import { ChangeField, MailedCodeField } from "../changeForm/ChangeField";
import { useChangeForm } from "../changeForm/useChangeForm";

export interface UpdatePasswordValues {
  oldPassword: string;
  newPassword: string;
  newPasswordConfirm: string;
  code: string;
}

interface UpdatePasswordFormProps extends FormProps<UpdatePasswordValues> {
  /** Asks for a mailed code in place of the old password. */
  useCode?: boolean;
  onPasswordForgotten?: () => void;
}

const newPasswordRules = {
  newPassword: newPasswordUpTo50,
  newPasswordConfirm: sameAs("newPassword", "NEW_PASSWORDS_MUST_MATCH"),
};
const codeSchema: AnyObjectSchema = object({ code: mailedCode, ...newPasswordRules });
const oldPasswordSchema: AnyObjectSchema = object({
  oldPassword: string().required(message("OLD_PASSWORD_INPUT_MANDATORY_FIELD")),
  ...newPasswordRules,
});

const initialValues: UpdatePasswordValues = {
  oldPassword: "",
  newPassword: "",
  newPasswordConfirm: "",
  code: "",
};

export function UpdatePasswordForm({ ref, useCode, submit, onPasswordForgotten }: UpdatePasswordFormProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const schema = useCode ? codeSchema : oldPasswordSchema;
  const { field } = useChangeForm({ ref, initialValues, schema, submit });
  const secret = { secureTextEntry: true, autoComplete: "new-password" } as const;

  return (
    <View style={styles.fields}>
      {useCode ? (
        <MailedCodeField {...field("code")} />
      ) : (
        <View>
          <ChangeField
            {...field("oldPassword")}
            secureTextEntry
            autoComplete="current-password"
            placeholder={t("OLD_PASSWORD_LABEL")}
            addTestId={buildTestId("password")}
          />
          {onPasswordForgotten && (
            <Pressable role="link" onPress={onPasswordForgotten} style={styles.forgotten}>
              <Text style={[styles.forgottenText, { color: theme.onBody }]}>{t("FORGOTTEN_PASSWORD")}</Text>
            </Pressable>
          )}
        </View>
      )}
      <ChangeField
        {...field("newPassword")}
        {...secret}
        placeholder={t("NEW_PASSWORD_LABEL")}
        addTestId={buildTestId("password")}
      />
      <ChangeField
        {...field("newPasswordConfirm")}
        {...secret}
        placeholder={t("CONFIRM_NEW_PASSWORD_LABEL")}
        addTestId={buildTestId("confirm")}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: space.l },
  forgotten: { alignSelf: "flex-end", minHeight: 44, justifyContent: "center" },
  forgottenText: { fontSize: fontSizes.text, textDecorationLine: "underline" },
});
