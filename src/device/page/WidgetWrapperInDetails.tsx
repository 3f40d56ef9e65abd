import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Text } from "@/theme";

interface WidgetWrapperInDetailsProps {
  connected?: boolean;
  children?: ReactNode;
}

/** A device's widget on its details page, veiled while the device is offline. */
export function WidgetWrapperInDetails({ connected, children }: WidgetWrapperInDetailsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      {children}
      {connected === false && (
        <>
          <View style={styles.veil} />
          <Text style={styles.text}>{t("OBJECT_DISCONNECTED")}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 200 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(238,238,238,0.8)" },
  text: { fontSize: 14, textAlign: "center", color: "#565870" },
});
