import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useObject } from "@/app/hooks/useObject";
import { Api } from "@/cloud/Api";
import { PureIconRender } from "@/icons";
import { useTheme } from "@/theme";
import { WidgetIconRoundWrapper } from "@/ui";
import type { WidgetProps } from "../registry/types";

const ICON_SIZE = 64;
const switchable = new Set<unknown>(["on", "off", "open", "close"]);

const styles = StyleSheet.create({
  body: { flex: 1, minHeight: 150, alignItems: "center", justifyContent: "center" },
  icon: { borderRadius: ICON_SIZE * 0.8 },
});

/** For a device that no widget was made for: its picture as an on/off button. */
export function TypeDefault({ itemId }: WidgetProps) {
  const { theme } = useTheme();
  const { widgetReferenceDatas, status } = useObject(itemId);
  const [isSwitchable] = useState(() => switchable.has(status));

  const toggle = () => {
    if (isSwitchable) Api.executeAction(itemId, status === "on" ? "OFF" : "ON");
  };
  const fill = status === "off" ? theme["card--color--icon"] : theme["widget--round--wrapper--color--border"];

  return (
    <View style={styles.body}>
      <WidgetIconRoundWrapper iconSize={ICON_SIZE} checkOn={status} borderColorOn="transparent">
        <Pressable
          onPress={toggle}
          style={({ pressed }) => [styles.icon, { backgroundColor: pressed ? "#CCCCCC" : "transparent" }]}
          role="button"
        >
          <PureIconRender img={widgetReferenceDatas?.img} size={ICON_SIZE} fill={fill} />
        </Pressable>
      </WidgetIconRoundWrapper>
    </View>
  );
}
