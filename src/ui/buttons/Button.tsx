import type { ReactNode } from "react";
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { Pressable, type PressableProps } from "@/platform/press";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { chosen } from "../press/chosen";

export interface ButtonProps<Id = undefined> extends Pick<PressableProps, "alwaysCounts" | "showsAfter"> {
  title?: string;
  /** A handler that sends what the user has just entered goes through `useOnceDrawn`. */
  onPress?: (id: Id) => void;
  /** Handed to `onPress`. */
  id?: Id;
  titleColor?: ColorValue;
  titleStyle?: StyleProp<TextStyle>;
  bgColor?: ColorValue;
  /** Outlined instead of filled. */
  altStyle?: boolean;
  noBorder?: boolean;
  /** Fully round ends. */
  roundFull?: boolean;
  /** As wide as its content, and centred. */
  justWidth?: boolean;
  icon?: ReactNode;
  disabled?: boolean;
  /** For buttons that stand for a choice: whether it is selected. */
  isChosen?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  /** Background while pressed. */
  underlayColor?: ColorValue;
  /** Suppresses the phone's touch sound. */
  noSound?: boolean;
}

function borderColor(
  { noBorder, altStyle, titleColor, background }: Partial<ButtonProps> & { background?: ColorValue },
  fallback?: ColorValue,
) {
  if (noBorder) return "transparent";
  return altStyle ? titleColor : background || fallback;
}

/** The application's standard button. */
export function Button<Id = undefined>({
  title,
  onPress,
  id,
  titleColor = colors.black,
  titleStyle,
  bgColor,
  altStyle,
  noBorder,
  roundFull,
  justWidth,
  icon,
  disabled,
  underlayColor = "#fff4d7",
  noSound,
  isChosen,
  ...props
}: ButtonProps<Id>) {
  const { theme } = useTheme();
  const background = bgColor ?? (altStyle ? "transparent" : theme.primary_1_light);

  const button = (
    <Pressable
      {...props}
      {...(isChosen !== undefined && chosen(isChosen))}
      accessibilityRole="button"
      disabled={disabled}
      android_disableSound={noSound}
      onPress={() => onPress?.(id as Id)}
      style={({ pressed }) => [
        styles.box,
        {
          backgroundColor: pressed ? underlayColor : background,
          borderColor: borderColor({ noBorder, altStyle, titleColor, background }, theme.primary_1_light),
        },
        roundFull && styles.roundFull,
        justWidth && styles.justWidth,
        disabled && styles.disabled,
      ]}
    >
      {icon && <View style={styles.icon}>{icon}</View>}
      <Text style={[styles.title, { color: titleColor }, titleStyle]}>{title}</Text>
    </Pressable>
  );

  return justWidth ? <View style={styles.justWidthRow}>{button}</View> : button;
}

const styles = StyleSheet.create({
  // A height of 44, which grows when a long title wraps.
  box: {
    minHeight: 44,
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderRadius: 16,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  roundFull: { borderRadius: 22 },
  disabled: { opacity: 0.4 },
  justWidth: { paddingHorizontal: 20, flexShrink: 1 },
  justWidthRow: { flexDirection: "row", justifyContent: "center", marginBottom: 20 },
  icon: { marginRight: space.s },
  title: { fontSize: fontSizes.label, fontWeight: "bold", textAlign: "center", flexShrink: 1 },
});
