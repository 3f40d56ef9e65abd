import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { getGoogleHomePin } from "@/cloud/preferences";
import { showToast } from "@/platform/toasts";
import { useUser } from "@/shell/UserContext";
import { useUpToDate } from "@/shell/useUpToDate";
import { space } from "@/theme";
import { H2, P } from "@/ui";
import { SubmitButton } from "../../forms/SubmitButton";
import type { FormHandle } from "../../forms/useForm";
import { ScreenContainer } from "../../profile";
import { GoogleHomePinForm } from "./GoogleHomePinForm";

/** The code that the voice assistant asks for before it opens something. */
export function GoogleHomeScreen() {
  const { t } = useTranslation();
  const { googleHomePin, setGoogleHomePin, updateGoogleHomePin } = useUser();
  const form = useRef<FormHandle>(null);

  useUpToDate(async () => {
    const pin = await getGoogleHomePin();
    if (pin) setGoogleHomePin(pin);
  });

  const save = async ({ pin = "" }: { pin?: string }) => {
    if (!(await updateGoogleHomePin(pin))) return;
    form.current?.forget({ pin });
    showToast(t("account:PIN_SAVED"));
  };

  return (
    <ScreenContainer headerTitle={t("account:GOOGLE_HOME_PARAMETERS")}>
      <H2>{t("account:GOOGLE_HOME_PAGE_TITLE")}</H2>
      <P style={styles.rule}>{t("account:GOOGLE_HOME_PAGE_BODY")}</P>
      <GoogleHomePinForm ref={form} pin={googleHomePin || undefined} submit={save} />
      <SubmitButton form={form} title={t("OK")} testID="pin-submit" />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ rule: { marginTop: space.s, marginBottom: space.xl } });
