import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { WidgetProps } from "@/device/contract";
import { colors, useTheme } from "@/theme";
import { HeatingModuleRow } from "../modulePage/HeatingModuleRow";

/** The Zigbee boiler module: whether it heats. */
export function BoilerWidgetView({ uObject }: Pick<WidgetProps, "uObject">) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const status = uObject.statuses?.status;
  const color = status === "off" ? colors.red : theme.success_medium;
  return (
    <HeatingModuleRow
      label={t("heater:BOILER_STATUS_LABEL")}
      sign={<View style={[styles.dot, { backgroundColor: color }]} />}
      state={status === undefined ? "--" : t(`statuses:${status}`)}
    />
  );
}

const styles = StyleSheet.create({
  dot: { width: 16, height: 16, borderRadius: 8 },
});
