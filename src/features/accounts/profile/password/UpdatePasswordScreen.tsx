import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { type Failure, outageKey, tellFailure } from "@/shell/tellFailure";
import { useUser } from "@/shell/UserContext";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { HeaderWithBack, Page, useDialog } from "@/ui";
import { SubmitButton } from "../../forms/SubmitButton";
import { TextStyles } from "../../forms/TextStyles";
import type { FormHandle } from "../../forms/useForm";
import { UpdatePasswordForm, type UpdatePasswordValues } from "./UpdatePasswordForm";

/** The password change on a page of its own. */
export function UpdatePasswordScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { login, changePassword } = useUser();
  const dialog = useDialog();
  const form = useRef<FormHandle>(null);
  const [isDone, setDone] = useState(false);
  const color = theme["card--color--text"];

  async function submit(values: UpdatePasswordValues) {
    try {
      await changePassword({ ...values });
      setDone(true);
    } catch (failure) {
      if (outageKey((failure as Failure).errCode)) return tellFailure(failure as Failure);
      dialog.tell({ title: t("USER_CODE_ERROR_TITLE").toUpperCase(), body: t("USER_CODE_ERROR_BODY") });
    }
  }

  return (
    <Page style={{ backgroundColor: theme["color--bg"] }}>
      <HeaderWithBack
        title={t("MENU_SETTINGS")}
        themeDependency
        centered
        backSVG
        noShadow
        bgColor={theme["card--color--bodybg"]}
        color={color}
      />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View>
          <Text style={[TextStyles.authTitles, { color }]}>{t("APP_NAME")}</Text>
          <Text style={[TextStyles.authSubtitles, { color }]}>{t("UPDATE_PASSWORD_SCREEN_TITLE")}</Text>
        </View>
        <Text style={[styles.text, { color }]}>{login}</Text>
        {isDone ? (
          <Text style={[styles.text, { color: theme.textSuccess }]}>{t("UPDATE_PASSWORD_DONE")}</Text>
        ) : (
          <View style={[styles.card, { backgroundColor: theme["card--color--bodybg"] }]}>
            <UpdatePasswordForm ref={form} submit={submit} />
            <SubmitButton form={form} title={t("MODIFY")} testID="change-submit" />
          </View>
        )}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.xl, gap: space.xl },
  text: { fontSize: fontSizes.label },
  card: { padding: space.l, gap: space.xl, borderRadius: 16 },
});
