import { StackActions } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { Pressable } from "@/platform/press";
import { useStep } from "@/shell/navigation/useStep";
import { colors } from "@/theme";
import { GuidePage, P, Waiting, WizardPage } from "@/ui";
import type { RemoteParams } from "../routes";

// Teaches both keys of a remote control, one after the other, to boards that don't set up the second by themselves.
// No board of today needs it, so nothing leads here.

const KEY_TIME = 2000;

export function SetupRemoteScreen() {
  const { t } = useTranslation("motor");
  const { navigation, params } = useStep<RemoteParams>();
  const { setupFor = "full", ignoreDestination } = params;
  const goOn = useEffectEvent(() => {
    const partial = { setupFor: "partial", ignoreDestination } as const;
    if (ignoreDestination && setupFor === "full") {
      navigation.replace("MotorSettingsRemoteControllerSetup", partial);
    } else {
      navigation.navigate("MotorSettingsRemoteControllerComplete", { nextDestination: ignoreDestination });
    }
  });
  useEffect(() => {
    const timer = setTimeout(goOn, KEY_TIME);
    return () => clearTimeout(timer);
  }, []);
  const key = setupFor.toUpperCase();
  return (
    <WizardPage title={t("ADD_REMOTE_PROGRAM_HEADER")} goBack={navigation.goBack}>
      <GuidePage
        picture="remote"
        title={t(`ADD_REMOTE_PROGRAM_TITLE_${key}`)}
        body={t(`ADD_REMOTE_PROGRAM_DESCRIPTION_${key}`)}
        buttons={<Waiting />}
      />
    </WizardPage>
  );
}

export function SetupCompleteScreen() {
  const { t } = useTranslation("motor");
  const { navigation, params } = useStep<RemoteParams>();
  const leave = () => {
    if (params.nextDestination) navigation.dispatch(StackActions.replace(params.nextDestination));
    else navigation.navigate("MotorSettingsRemoteControllerList");
  };
  return (
    <Pressable style={styles.page} accessibilityRole="button" onPress={leave}>
      <P centered>{t("PAIRING_COMPLETE")}</P>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.white },
});
