import { StyleSheet } from "react-native";
import { objectIcons, PureIconRender } from "@/icons";
import { Pressable } from "@/platform/press";
import type { TestIdProps } from "@/platform/testIds";
import { colors, useTheme } from "@/theme";
import { IconDisc } from "../iconButtons/IconDisc";
import { chosen } from "../press/chosen";

interface IconButtonProps {
  /** A name of the device icon set. */
  icon?: string;
  /** Icon file shown when the device set has no `icon`. */
  newIcon?: string;
  iconSize?: number;
  isActive?: boolean;
  /** For palettes without a colour for round icons. */
  backgroundColor?: string;
  caption?: string;
  callback?: (action?: string) => void;
  action?: string;
  buttonTestID?: TestIdProps;
}

/** A disc with a device icon: the mode buttons of the device cards. */
export function IconButton({
  icon,
  newIcon,
  iconSize = 32,
  isActive,
  backgroundColor,
  caption,
  callback,
  action,
  buttonTestID,
}: IconButtonProps) {
  const { theme } = useTheme();
  const image = icon && objectIcons[icon] ? `${icon}.svg` : newIcon;
  const color = isActive ? theme.active_button_color || "green" : theme["card--color--icon"];

  return (
    <IconDisc
      diameter={2 * iconSize}
      backgroundColor={theme["widget--round--wrapper--color--background"] || backgroundColor}
      caption={caption}
    >
      <Pressable
        testID={buttonTestID?.testID}
        accessibilityRole="button"
        accessibilityLabel={caption ?? buttonTestID?.accessibilityLabel}
        {...(isActive !== undefined && chosen(isActive))}
        onPress={() => callback?.(action)}
        style={({ pressed }) => [
          styles.touchable,
          { width: 2 * iconSize, height: 2 * iconSize, borderRadius: iconSize },
          pressed && styles.pressed,
        ]}
      >
        <PureIconRender img={image} size={iconSize} fill={color} />
      </Pressable>
    </IconDisc>
  );
}

const styles = StyleSheet.create({
  touchable: { alignItems: "center", justifyContent: "center" },
  pressed: { backgroundColor: colors.greyPale, opacity: 0.3 },
});
