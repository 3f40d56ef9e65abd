import { type ReactNode, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { settings } from "@/config/settings";
import { AppIcon, Illustration } from "@/icons";
import { Pressable } from "@/platform/press";
import { useUser } from "@/shell/UserContext";
import { colors, fontSizes, space, useTheme } from "@/theme";
import { AccessButton, buildTestId, H1, P, StatusGround } from "@/ui";
import { AccessScreenNoInternetButCredentials } from "../AccessScreenNoInternetButCredentials";
import { AppleMark, GoogleMark, MailMark } from "../marks";

export type SocialAccount = "google" | "apple";

interface AccessScreenProps {
  move: (route: "Subscribe") => void;
  isConnected: boolean;
  oAuth: (account: SocialAccount) => void;
  showServerSelectorTap: () => void;
  serverSelector?: ReactNode;
}

function useStoredCredentials(): boolean {
  const { getCredentials } = useUser();
  const [hasStoredCredentials, setStoredCredentials] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: read once, for the time this screen lives
  useEffect(() => {
    getCredentials().then((credentials) => setStoredCredentials(!("error" in credentials)));
  }, []);
  return hasStoredCredentials;
}

function OfflineLayer() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={StyleSheet.absoluteFill} testID="offline-layer">
      <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: theme.primary_2_darker }]} />
      <View style={[styles.offlineCard, { marginBottom: bottom + 24 }]} role="alert">
        <AppIcon name="CloseCircle" color={theme.critical_dark} size={32} />
        <P color={theme.onBody} style={styles.offlineText}>
          {t("account:INTERNET_NOT_REACHABLE")}
        </P>
      </View>
    </View>
  );
}

export function AccessScreen({
  move,
  isConnected,
  oAuth,
  showServerSelectorTap,
  serverSelector,
}: AccessScreenProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const hasStoredCredentials = useStoredCredentials();
  const isOffline = !isConnected && hasStoredCredentials;
  const look = { buttonStyle: styles.button, titleStyle: styles.buttonTitle, specialColor: colors.white };

  return (
    <View style={[styles.page, { backgroundColor: theme.primary_2_darker }]}>
      <StatusGround color={serverSelector || isOffline ? colors.black : colors.white} />
      {serverSelector && <View style={{ paddingTop: top }}>{serverSelector}</View>}
      <Pressable
        style={[styles.card, { paddingTop: top + 24 }]}
        onPress={showServerSelectorTap}
        accessible={false}
        tabIndex={-1}
        testID="welcome-illustration"
      >
        <Illustration name="welcome" />
      </Pressable>
      <View>
        <View style={[styles.content, { paddingBottom: bottom + 24 }]}>
          <H1 color={colors.white} style={styles.title}>
            {t("account:WELCOME")}
          </H1>
          <P color={colors.white} style={styles.description}>
            {t("account:DESCRIPTION")}
          </P>
          {settings.buildMode === "development" && (
            <>
              <AccessButton
                {...look}
                title={t("account:GOOGLE_CREATE")}
                icon={<GoogleMark />}
                onPress={() => oAuth("google")}
                testAppium={buildTestId("signUp")}
              />
              <AccessButton
                {...look}
                title={t("account:APPLE_CREATE")}
                icon={<AppleMark />}
                onPress={() => oAuth("apple")}
                testAppium={buildTestId("signUp")}
              />
            </>
          )}
          <AccessButton
            {...look}
            title={t("account:EMAIL_CREATE")}
            icon={<MailMark />}
            onPress={() => move("Subscribe")}
            testAppium={buildTestId("login")}
          />
        </View>
        {!isConnected && <OfflineLayer />}
      </View>
      {isOffline && <AccessScreenNoInternetButCredentials />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: {
    flex: 1,
    padding: space.xl,
    backgroundColor: colors.white,
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
  },
  content: { padding: space.xl, gap: space.l, width: "100%", maxWidth: 480, alignSelf: "center" },
  title: { fontSize: fontSizes.figure, lineHeight: 40 },
  description: { fontSize: fontSizes.label, lineHeight: 24, marginBottom: space.s },
  button: { minHeight: 48, backgroundColor: colors.white },
  buttonTitle: { color: colors.black, fontSize: fontSizes.label, textTransform: "none" },
  veil: { opacity: 0.8 },
  offlineCard: {
    position: "absolute",
    left: 24,
    right: 24,
    bottom: 0,
    // High enough to cover whole lines and buttons.
    minHeight: 128,
    padding: space.l,
    gap: space.l,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  offlineText: { flex: 1, fontSize: fontSizes.label },
});
