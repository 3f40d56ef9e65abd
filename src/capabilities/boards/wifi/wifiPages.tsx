import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Illustration, pictograms } from "@/icons";
import { Pressable } from "@/platform/press";
import { colors, fontSizes, space, useTheme } from "@/theme";
import { Button, FormInput, GuidePage, P, useOnceDrawn } from "@/ui";

// What the Wi-Fi step shows, one page after the other.

interface NetworkPageProps {
  /** Empty until one is chosen. */
  ssid: string;
  onChoose: () => void;
  onAccept: () => void;
  /** Only given where the user may skip the step. */
  onSkip?: () => void;
}

export function NetworkPage({ ssid, onChoose, onAccept, onSkip }: NetworkPageProps) {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  return (
    <GuidePage
      picture="wifiChoice"
      title={t("WIFI_CHOOSE_NETWORK_TITLE")}
      buttons={
        <>
          {ssid !== "" && (
            <>
              <Button title={t("WIFI_BUTTON_OK")} onPress={onAccept} />
              <Button altStyle title={t("WIFI_BUTTON_CHANGE_NETWORK")} onPress={onChoose} />
            </>
          )}
          {onSkip && <Button altStyle noBorder title={t("IGNORE_BUTTON")} onPress={onSkip} />}
        </>
      }
    >
      <Pressable
        accessibilityRole="button"
        style={[styles.box, { borderColor: theme.neutral_medium }]}
        onPress={onChoose}
      >
        <pictograms.wifi size={24} color={theme.neutral_dark} />
        <P style={styles.boxText}>{ssid || t("WIFI_CHOOSE_NETWORK")}</P>
      </Pressable>
    </GuidePage>
  );
}

interface PasswordPageProps {
  ssid: string;
  password: string;
  /** The password that the board was last given. */
  sent: string;
  onChange: (password: string) => void;
  onConnect: () => void;
}

export function PasswordPage({ ssid, password, sent, onChange, onConnect }: PasswordPageProps) {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  return (
    <GuidePage
      title={t("WIFI_PASSWORD_TITLE", { networkName: ssid })}
      buttons={<Button title={t("WIFI_CONNECT_BUTTON")} onPress={useOnceDrawn(onConnect)} />}
    >
      <FormInput
        name="password"
        placeholder={t("translation:Enter password")}
        value={password}
        onChangeText={onChange}
        color={colors.black}
        bgColor={colors.white}
        iconColor={theme.neutral_dark}
        secureTextEntry
        passwordToggle
        sent={sent}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
      />
    </GuidePage>
  );
}

/** `onLeave` is only given where no next step follows by itself. */
export function JoinedPage({ onLeave }: { onLeave?: () => void }) {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  return (
    <GuidePage
      picture="success"
      buttons={onLeave && <Button title={t("translation:OK")} onPress={onLeave} />}
    >
      <View style={[styles.box, { backgroundColor: theme.success_light, borderColor: theme.success_medium }]}>
        <pictograms.check size={24} color={theme.success_medium} />
        <P style={styles.boxText}>{t("WIFI_CONNECTION_SUCCESS")}</P>
      </View>
    </GuidePage>
  );
}

/** Shown when the board couldn't join the network. */
export function FailedPage({ onGoToStart }: { onGoToStart: () => void }) {
  const { t } = useTranslation("motor");
  return (
    <GuidePage
      picture="wifiWarning"
      title={t("WIFI_AUTH_FAILED")}
      body={t("WIFI_AUTH_FAILED_MESSAGE")}
      buttons={<Button title={t("translation:OK")} onPress={onGoToStart} />}
    />
  );
}

/** How a dialog about a board without Wi-Fi looks. */
export const wifiWarning = {
  hideCloseButton: true,
  illustration: <Illustration name="wifiWarning" />,
  illustrationPos: "afterDescription",
} as const;

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.m,
    minHeight: 56,
    padding: space.m,
    borderWidth: 1,
    borderRadius: 8,
  },
  boxText: { flex: 1, fontSize: fontSizes.label },
});
