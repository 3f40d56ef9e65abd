import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useAppGlobal } from "@/shell/AppContext";
import { fontSizes, Text, useTheme } from "@/theme";
import { switchOver } from "../commands/onOff";
import { statusCommandOf } from "../commands/statusCommandOf";
import type { WidgetProps } from "../contract";
import { WidgetIconButton } from "./WidgetIconButton";

/** Switches a device, or a group, that is either on or off. */
export function ToggleOnOffComp({ itemId, uObject }: Pick<WidgetProps, "itemId" | "uObject">) {
  const { t } = useTranslation("wirepilot");
  const { theme } = useTheme();
  const { getObjectMapped } = useAppGlobal();
  const switchTo = statusCommandOf(uObject);
  const { status, widgetReferenceDatas: reference, objectDatas, activeStatusesImages } = uObject;
  const shownType = reference?.typeName && getObjectMapped(reference.typeName);

  const togglePlug = () => {
    const target = switchOver(status);
    switchTo(target.action, target.status);
  };

  return (
    <View style={styles.row}>
      <View style={styles.button}>
        <WidgetIconButton
          checkOnState={status}
          activeStatusesImages={activeStatusesImages}
          onPress={togglePlug}
          typeName={shownType}
          accessibilityLabel={objectDatas?.name}
          addAutoId={`${objectDatas?.typeName}_${itemId}`}
        />
      </View>
      <Text style={[styles.state, { color: theme["card--color--text"] }]}>
        {status !== undefined && t(status === "on" ? "DEVICE_ON" : "DEVICE_OFF")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexGrow: 1, minHeight: 150, alignItems: "center" },
  button: { flex: 1, alignItems: "center" },
  state: { flex: 1, fontSize: fontSizes.name, lineHeight: 24, fontWeight: "600" },
});
