import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { DefaultDisconnected, DisconnectedLayer } from "@/device/page/DisconnectedLayer";
import { useIsCloudReachable } from "@/device/useIsCloudReachable";
import { Illustration } from "@/icons";
import { useTheme } from "@/theme";
import { P, TextTheme, Veiled } from "@/ui";
import { TwoColorsBodyContainer } from "./TwoColorsBodyContainer";

interface HeatingModulePageProps {
  connected?: boolean;
  children: ReactNode;
  /** What stands under the panel. */
  facts?: ReactNode;
}

/** The details page of a heating module: its controls on the white panel, veiled while it is offline. */
export function HeatingModulePage({ connected, children, facts }: HeatingModulePageProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isCloudReachable = useIsCloudReachable();
  const isOffline = connected === false;
  const controls = (
    <TextTheme textColor={theme["card--color--text"]}>
      <View style={styles.panel}>
        <Veiled isVeiled={isOffline || !isCloudReachable} style={styles.controls}>
          {children}
        </Veiled>
        {!isCloudReachable && <DisconnectedLayer text={t("NETWORK_IS_DECONNECTED")} />}
        {isCloudReachable && isOffline && <DefaultDisconnected />}
      </View>
    </TextTheme>
  );
  const body = (
    <View style={styles.body}>
      <P centered style={styles.notice}>
        {t("wirepilot:NOT_DRIVEN_YET")}
      </P>
      {facts}
      <View style={styles.picture}>
        <Illustration name="heatingModuleAlone" width={201} height={150} />
      </View>
    </View>
  );
  return <TwoColorsBodyContainer top={controls} bottom={body} />;
}

const styles = StyleSheet.create({
  body: { flex: 1, padding: 24 },
  notice: { marginBottom: 24 },
  picture: { flex: 1, minHeight: 200, alignItems: "center", justifyContent: "center" },
  controls: { alignSelf: "stretch", alignItems: "center", gap: 24 },
  panel: {
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 160,
    padding: 24,
    overflow: "hidden",
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
  },
});
