import { StyleSheet } from "react-native";
import { PureIconRender } from "@/icons";
import { Pressable } from "@/platform/press";
import { useTheme } from "@/theme";
import { IconDisc } from "../iconButtons/IconDisc";

interface IconButtonProps {
  /** A name of the application's icon set. */
  icon: string;
  /** Side of the icon; wins over `iconSize`. */
  size?: number;
  iconSize?: number;
  iconColor?: string;
  backgroundColor?: string;
  isActive?: boolean;
  caption?: string;
  callback?: (action?: string) => void;
  action?: string;
  accessibilityLabel?: string;
}

/** A button with an interface icon, for list rows. */
export function IconButton({
  icon,
  size,
  iconSize = 32,
  iconColor,
  backgroundColor = "transparent",
  isActive,
  caption,
  callback,
  action,
  accessibilityLabel = caption ?? icon,
}: IconButtonProps) {
  const { theme } = useTheme();
  const side = size ?? iconSize;
  const color = isActive ? theme.active_button_color || "green" : iconColor || theme["card--color--icon"];

  return (
    <IconDisc diameter={1.5 * side} backgroundColor={backgroundColor} caption={caption}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPress={() => callback?.(action)}
        style={[styles.touchable, { width: 1.5 * side, height: 1.5 * side }]}
      >
        <PureIconRender img={`${icon}.svg`} size={side} fill={color} appIcon />
      </Pressable>
    </IconDisc>
  );
}

const styles = StyleSheet.create({
  touchable: { alignItems: "center", justifyContent: "center" },
});
