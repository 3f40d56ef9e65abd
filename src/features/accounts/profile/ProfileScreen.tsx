import { useNavigation } from "@react-navigation/native";
import { Fragment, useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Api } from "@/cloud/Api";
import type { Navigation } from "@/shell/navigation/routes";
import { useUser } from "@/shell/UserContext";
import { useUpToDate } from "@/shell/useUpToDate";
import { colors, fontSizes, space, useTheme } from "@/theme";
import { EditFieldSheet, HR, MultiPurposeLine, VSeparator } from "@/ui";
import type { ChangeSheetHandle } from "./changeSheet/useChangeSteps";
import { DeleteAccountButton } from "./deletion/DeleteAccountButton";
import { ChangeLoginSheet } from "./login/ChangeLoginSheet";
import { ChangePasswordSheet } from "./password/ChangePasswordSheet";
import { ScreenContainer } from "./ScreenContainer";
import { useEditableName } from "./useEditableName";

export function ProfileScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useNavigation<Navigation>();
  const { email, socialLoginEmail, weatherName, isTester } = useUser();
  const { fullName, changeName } = useEditableName();
  const passwordSheet = useRef<ChangeSheetHandle>(null);
  const loginSheet = useRef<ChangeSheetHandle>(null);
  useUpToDate(() => Api.fillUserInfos());

  // With a Google or Apple account, `email` is only the provider's name; `socialLoginEmail` is the address.
  const isSocialAccount = email === "google" || email === "apple";

  const rule = <HR color={theme.neutral_medium} />;
  const line = {
    titleStyle: styles.title,
    subtitleStyle: styles.value,
    noBottomLine: true,
    color: colors.black,
  };
  const modifiable = { ...line, displayText: t("MODIFY") };

  return (
    <ScreenContainer headerTitle={t("account:PROFILE")}>
      {isTester && (
        <>
          <MultiPurposeLine
            {...line}
            title={t("account:TESTER_OPTIONS")}
            actionType="navigate"
            callback={() => navigate("TesterOptions")}
          />
          {rule}
        </>
      )}
      {(["lastname", "firstname"] as const).map((part) => (
        <Fragment key={part}>
          <View style={styles.name}>
            <EditFieldSheet
              id={part}
              title={t(`account:${part.toUpperCase()}`)}
              placeholder={t(`account:${part.toUpperCase()}`)}
              value={fullName[part]}
              onValidate={changeName}
            />
          </View>
          {rule}
        </Fragment>
      ))}
      {isSocialAccount ? (
        <MultiPurposeLine
          {...line}
          title={t(`account:SOCIAL_EMAIL_${email.toUpperCase()}`)}
          subTitle={socialLoginEmail}
          subtitleAppart
        />
      ) : (
        <>
          <MultiPurposeLine
            {...modifiable}
            title={t("account:MAIL_ADDRESS")}
            subTitle={email}
            subtitleAppart
            callback={() => loginSheet.current?.show()}
          />
          {rule}
          <MultiPurposeLine
            {...modifiable}
            title={t("account:PASSWORD")}
            callback={() => passwordSheet.current?.show()}
          />
        </>
      )}
      {rule}
      <MultiPurposeLine
        {...modifiable}
        title={t("account:CITY")}
        subTitle={weatherName}
        subtitleAppart
        callback={() => navigate("AddWeather")}
      />
      <VSeparator height={32} />
      <DeleteAccountButton />
      <VSeparator height={32} />
      <ChangePasswordSheet ref={passwordSheet} />
      <ChangeLoginSheet ref={loginSheet} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: "bold" },
  value: { fontSize: fontSizes.label },
  name: { paddingVertical: space.s },
});
