import { type ReactNode, useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/platform/press";
import { space, useTheme } from "@/theme";
import { buildTestId, H1 } from "@/ui";
import { SubmitButton } from "../../../forms/SubmitButton";
import type { FormHandle } from "../../../forms/useForm";
import { LinkedText } from "../../page/LinkedText";
import { PageBody } from "../../page/PageBody";
import { SignedOutFrame } from "../../page/SignedOutFrame";
import { LoginForm, type LoginValues } from "../LoginForm";

interface LoginScreenProps {
  move: (route: "Access" | "Subscribe") => void;
  recoverPassword: (login: string) => void;
  submit: (values: LoginValues) => unknown;
  showServerSelectorTap: () => void;
  serverSelector?: ReactNode;
}

export function LoginScreen({
  move,
  recoverPassword,
  submit,
  showServerSelectorTap,
  serverSelector,
}: LoginScreenProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const form = useRef<FormHandle>(null);

  return (
    <SignedOutFrame close={() => move("Access")} above={serverSelector}>
      <PageBody>
        <View style={styles.content}>
          <Pressable
            onPress={showServerSelectorTap}
            accessible={false}
            tabIndex={-1}
            testID={buildTestId("activateServerSelection").testID}
          >
            <H1 selectable={false} style={styles.title}>
              {t("account:LOGIN_TITLE")}
            </H1>
          </Pressable>
          <LoginForm
            ref={form}
            submit={submit}
            lostPasswordRequest={({ login }) => recoverPassword(login)}
            bgColor={theme.primary_2_darker}
          />
          <SubmitButton
            restarts
            form={form}
            title={t("account:LOGIN_SUBMIT")}
            bgColor={theme.primary_1_light}
            testID="componentButtonValidate"
          />
          <LinkedText
            i18nKey="account:NO_ACCOUNT_SO_CREATE"
            onPress={() => move("Subscribe")}
            linkStyle={styles.link}
          />
        </View>
      </PageBody>
    </SignedOutFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.l },
  title: { marginBottom: space.s },
  link: { textDecorationLine: "underline" },
});
