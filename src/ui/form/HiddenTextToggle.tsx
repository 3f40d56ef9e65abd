import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { AppIcon } from "@/icons";
import { PressArea } from "../press/PressArea";

interface HiddenTextToggleProps {
  isHidden: boolean;
  onToggle: () => void;
  color?: string;
  /** Icons for a hidden and for a shown text. */
  showIconName?: string;
  hideIconName?: string;
}

/** The eye over a field's right end. */
export function HiddenTextToggle({
  isHidden,
  onToggle,
  color,
  showIconName = "MdEye",
  hideIconName = "MdEyeOff",
}: HiddenTextToggleProps) {
  const { t } = useTranslation();
  return (
    <PressArea
      onPress={onToggle}
      accessibilityRole="switch"
      accessibilityLabel={t("translation:SHOW_PASSWORD")}
      aria-checked={!isHidden}
      testID="password-toggle"
      style={styles.area}
    >
      <View pointerEvents="none">
        <AppIcon name={isHidden ? showIconName : hideIconName} size={28} color={color} />
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  area: {
    position: "absolute",
    right: 0,
    top: 0,
    bottom: 0,
    width: 48,
    alignItems: "center",
    justifyContent: "center",
  },
});
