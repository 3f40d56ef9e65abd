import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { DisconnectedLayer } from "./DisconnectedLayer";

interface WidgetWrapperInDetailsProps {
  connected?: boolean;
  height?: number;
  children?: ReactNode;
}

/** A device's widget on its details page, veiled while the device is offline. */
export function WidgetWrapperInDetails({ connected, height = 200, children }: WidgetWrapperInDetailsProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.band, { height }]}>
      <View style={styles.widget}>{children}</View>
      {connected === false && (
        <DisconnectedLayer text={t("OBJECT_DISCONNECTED")} veil="rgba(238,238,238,0.8)" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: "white" },
  widget: { flex: 1 },
});
