import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { space, useTheme } from "@/theme";
import { TextTheme, Veiled } from "@/ui";
import { useIsCloudReachable } from "../useIsCloudReachable";
import { DisconnectedLayer } from "./DisconnectedLayer";

interface ControlPanelProps {
  connected?: boolean;
  children: ReactNode;
}

/** A device's controls on the white panel of its page, veiled while it is out of reach. */
export function ControlPanel({ connected, children }: ControlPanelProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isCloudReachable = useIsCloudReachable();
  const isOffline = connected === false;
  return (
    <TextTheme textColor={theme["card--color--text"]}>
      <View style={styles.panel}>
        <Veiled isVeiled={isOffline || !isCloudReachable} style={styles.controls}>
          {children}
        </Veiled>
        {(isOffline || !isCloudReachable) && (
          <DisconnectedLayer
            text={t(isCloudReachable ? "OBJECT_DISCONNECTED" : "NETWORK_IS_DECONNECTED")}
            over="panel"
          />
        )}
      </View>
    </TextTheme>
  );
}

const styles = StyleSheet.create({
  controls: { alignSelf: "stretch", alignItems: "center", gap: space.xl },
  panel: {
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 160,
    padding: space.xl,
    paddingBottom: space.xxl,
    overflow: "hidden",
    borderBottomLeftRadius: 32,
    borderBottomRightRadius: 32,
  },
});
