import { type ReactNode, type RefObject, useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";
import { type Failure, outageKey } from "@/shell/tellFailure";
import { colors, space } from "@/theme";
import { Button, H2, MyBottomSheet, P, Waiting } from "@/ui";
import { SubmitButton } from "../../forms/SubmitButton";
import type { FormHandle } from "../../forms/useForm";
import type { ChangeSteps } from "./useChangeSteps";

interface ChangeSheetProps {
  steps: ChangeSteps;
  title: string;
  /** The form of the first step or, with `useCode`, the one that takes the mailed code. */
  renderForm: (useCode: boolean, form: RefObject<FormHandle | null>) => ReactNode;
  /** Asks the cloud to mail another code. Rejects if it doesn't. */
  askCode: () => Promise<unknown>;
}

/**
 * The sheet in which the password or the e-mail address is changed. Sheets are drawn outside the navigators, so
 * nothing in it can reach the user context.
 */
export function ChangeSheet({ steps, title, renderForm, askCode }: ChangeSheetProps) {
  const { t } = useTranslation();
  const { sheet, doneTitle, view, setView, failure, hide, endVisit, mailCode } = steps;

  return (
    <MyBottomSheet title={title} myRef={sheet} cbIndexZero={(index) => index < 0 && endVisit()}>
      {/* Stays mounted: after a failure the user finds what was typed. */}
      <View style={view ? styles.hidden : styles.fill}>
        <FormPage title={title} renderForm={(form) => renderForm(false, form)} />
      </View>
      {view === "codeRecieved" && <FormPage title={title} renderForm={(form) => renderForm(true, form)} />}
      {view === "submitting" && <WaitingPage title={t("account:SUBMITTING_NEW_PASSWORD")} />}
      {view === "codeSentAgain" && <WaitingPage title={t("account:SEND_CODE_AGAIN_INFO")} />}
      {view === "error" && <ErrorPage failure={failure} close={() => setView(undefined)} />}
      {view === "codeSent" && (
        <View style={styles.page}>
          <H2 centered>{t("account:MAIL_SEND")}</H2>
          <P centered>{t("account:LOST_PASSWORD_MAIL_RECIEVED")}</P>
          <View style={styles.picture}>
            <Illustration name="mailSent" width={144} height={108} />
          </View>
          <Button
            title={t("account:LOST_PASSWORD_CONTINUE")}
            onPress={() => setView("codeRecieved")}
            testID="mail-received"
          />
          <Button
            altStyle
            title={t("account:LOST_PASSWORD_MAIL_NOT_RECIEVED")}
            onPress={() => mailCode(askCode, "codeRecieved")}
            testID="mail-again"
          />
        </View>
      )}
      {view === "done" && <MessagePage title={doneTitle} close={hide} />}
    </MyBottomSheet>
  );
}

interface FormPageProps {
  title: string;
  renderForm: (form: RefObject<FormHandle | null>) => ReactNode;
}

function FormPage({ title, renderForm }: FormPageProps) {
  const { t } = useTranslation();
  const form = useRef<FormHandle>(null);
  return (
    <View style={styles.page}>
      <H2>{title}</H2>
      <View style={styles.fill}>{renderForm(form)}</View>
      <SubmitButton form={form} title={t("MODIFY")} testID="change-submit" />
    </View>
  );
}

function WaitingPage({ title }: { title: string }) {
  return (
    <View style={[styles.page, styles.message]}>
      <H2 centered>{title}</H2>
      <Waiting color={colors.black} />
    </View>
  );
}

interface MessagePageProps {
  title: string;
  children?: ReactNode;
  close: () => void;
}

function MessagePage({ title, children, close }: MessagePageProps) {
  return (
    <View style={styles.page}>
      <View style={styles.message}>
        <H2 centered>{title}</H2>
        {children}
      </View>
      <Button title="OK" onPress={close} />
    </View>
  );
}

function ErrorPage({ failure: { errCode, errMsg }, close }: { failure: Failure; close: () => void }) {
  const { t } = useTranslation();
  const outage = outageKey(errCode);
  const messageKey = errMsg || (!outage && "error générique");
  return (
    <MessagePage title={t("account:ERROR")} close={close}>
      {messageKey && <P centered>{t(`account:${messageKey.toUpperCase()}`)}</P>}
      {outage && <P centered>{t(outage)}</P>}
    </MessagePage>
  );
}

const styles = StyleSheet.create({
  hidden: { display: "none" },
  fill: { flexGrow: 1 },
  page: { flexGrow: 1, padding: space.xl, gap: space.l },
  message: { flexGrow: 1, minHeight: 112, justifyContent: "center", gap: space.l },
  picture: { alignItems: "center", marginVertical: space.s },
});
