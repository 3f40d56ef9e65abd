import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, StyleSheet, View } from "react-native";
import { type AnyObjectSchema, object, string } from "yup";
import { Text, useTheme } from "@/theme";
import { BottomSheetFormInput, buildTestId } from "@/ui";
import { message, sameAs, shortNewPassword } from "../../forms/rules";
import { type FormHandle, useForm } from "../../forms/useForm";

export interface UpdatePasswordValues {
  oldPassword: string;
  newPassword: string;
  newPasswordConfirm: string;
  code: string;
}

interface UpdatePasswordFormProps {
  ref?: Ref<FormHandle>;
  /** Takes a mailed code in place of the old password. */
  useCode?: boolean;
  submit: (values: UpdatePasswordValues) => unknown;
  onPasswordForgotten?: () => void;
}

const newPasswordRules = {
  newPassword: shortNewPassword,
  newPasswordConfirm: sameAs("newPassword", "NEW_PASSWORDS_MUST_MATCH"),
};
const codeSchema: AnyObjectSchema = object({
  code: string().required(message("CODE_INPUT_MANDATORY_FIELD")),
  ...newPasswordRules,
});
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
  const { field } = useForm({
    ref,
    initialValues,
    schema: useCode ? codeSchema : oldPasswordSchema,
    submit,
    toast: { position: "top", backgroundColor: theme.critical_dark },
  });
  const look = { color: theme.onBody, autoCapitalize: "none", returnKeyType: "next" } as const;
  const secret = { ...look, secureTextEntry: true, autoComplete: "new-password" } as const;

  return (
    <View style={styles.fields}>
      {useCode ? (
        <BottomSheetFormInput
          {...field("code")}
          {...look}
          placeholder={t("ENTER_USERCODE")}
          autoComplete="one-time-code"
          addTestId={buildTestId("password")}
        />
      ) : (
        <View>
          <BottomSheetFormInput
            {...field("oldPassword")}
            {...secret}
            placeholder={t("OLD_PASSWORD_LABEL")}
            autoComplete="current-password"
            addTestId={buildTestId("password")}
          />
          {onPasswordForgotten && (
            <Pressable role="link" onPress={onPasswordForgotten} style={styles.forgotten}>
              <Text style={[styles.forgottenText, { color: theme.onBody }]}>{t("FORGOTTEN_PASSWORD")}</Text>
            </Pressable>
          )}
        </View>
      )}
      <BottomSheetFormInput
        {...field("newPassword")}
        {...secret}
        placeholder={t("NEW_PASSWORD_LABEL")}
        addTestId={buildTestId("password")}
      />
      <BottomSheetFormInput
        {...field("newPasswordConfirm")}
        {...secret}
        placeholder={t("CONFIRM_NEW_PASSWORD_LABEL")}
        addTestId={buildTestId("confirm")}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  forgotten: { alignSelf: "flex-end", minHeight: 44, justifyContent: "center" },
  forgottenText: { fontSize: 14, textDecorationLine: "underline" },
});
