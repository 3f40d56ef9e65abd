import { type ReactNode, useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/platform/press";
import { space, useTheme } from "@/theme";
import { Button, buildTestId, H1, HR, Pager, type PagerHandle } from "@/ui";
import { SubmitButton } from "../../../forms/SubmitButton";
import type { FormHandle } from "../../../forms/useForm";
import { LinkedText } from "../../page/LinkedText";
import { MailSentBody } from "../../page/MailSentBody";
import { PageBody } from "../../page/PageBody";
import { SignedOutFrame } from "../../page/SignedOutFrame";
import { SubscribeForm, type SubscribeValues } from "../SubscribeForm";
import { UserCodeForm, type UserCodeValues } from "../UserCodeForm";

interface SubscribeScreenProps {
  /** 0: the registration form; 1: the mailed code. */
  pageIndex: number;
  submit: (values: SubscribeValues) => unknown;
  confirmSubmit: (values: UserCodeValues) => unknown;
  goBack: () => void;
  move: (route: "Login") => void;
  showServerSelectorTap: () => void;
  serverSelector?: ReactNode;
}

export function SubscribeScreen({
  pageIndex,
  submit,
  confirmSubmit,
  goBack,
  move,
  showServerSelectorTap,
  serverSelector,
}: SubscribeScreenProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const pager = useRef<PagerHandle>(null);
  const form = useRef<FormHandle>(null);
  const codeForm = useRef<FormHandle>(null);

  useEffect(() => pager.current?.setPage(pageIndex), [pageIndex]);

  return (
    <SignedOutFrame close={goBack} above={serverSelector}>
      <Pager ref={pager} scrollEnabled={false}>
        <PageBody>
          <View style={styles.form}>
            <Pressable
              onPress={showServerSelectorTap}
              accessible={false}
              tabIndex={-1}
              testID={buildTestId("activateServerSelection").testID}
            >
              <H1 selectable={false} style={styles.title}>
                {t("account:CREATE_ACCOUNT_TITLE")}
              </H1>
            </Pressable>
            <SubscribeForm ref={form} submit={submit} bgColor={theme.primary_2_darker} />
            <SubmitButton form={form} title={t("account:CREATE_ACCOUNT_SUBMIT")} testID="subscribe-submit" />
            <HR color={theme.primary_2_medium} />
            <LinkedText i18nKey="account:ALREADY_GOT_ACCOUNT" onPress={() => move("Login")} />
            <Button
              altStyle
              title={t("account:LOGIN_TITLE")}
              titleColor={theme.neutral_lighter}
              onPress={() => move("Login")}
              testID="subscribe-login"
            />
          </View>
        </PageBody>
        <MailSentBody text={t("account:MAIL_SEND_CODE")}>
          <UserCodeForm ref={codeForm} submit={confirmSubmit} bgColor={theme.primary_2_darker} />
          <SubmitButton form={codeForm} title={t("account:SUBMIT_CODE_BUTTON")} testID="code-submit" />
        </MailSentBody>
      </Pager>
    </SignedOutFrame>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.l },
  title: { marginBottom: space.s },
});
