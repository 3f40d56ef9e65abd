import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { appIcons, objectIcons, PureIconRender, SvgDrawing } from "@/icons";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { RightChevron } from "../iconButtons/RightChevron";
import { PressableRow } from "../press/PressableRow";

interface LineWithIconProps<Params> {
  text?: string;
  /** Drawn in place of `text`. */
  children?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  color?: string;
  iconLeft?: string;
  iconRight?: string;
  /** Takes the icons from the application's icon set only. */
  isAppIcon?: boolean;
  iconColor?: string;
  iconSize?: number;
  rightChevron?: boolean;
  callback?: (params: Params) => void;
  params?: Params;
  /** The whole row can be pressed, not just its icons and chevron. */
  fullTouchable?: boolean;
  /** For screen readers, where the row is one of several that can be chosen together. */
  isChecked?: boolean;
  noBorder?: boolean;
}

/** A simple list row. Either the whole row can be pressed, or only its icons and chevron. */
export function LineWithIcon<Params = undefined>({
  text,
  children,
  textStyle,
  color = colors.white,
  iconLeft,
  iconRight,
  isAppIcon,
  iconColor,
  iconSize = 36,
  rightChevron,
  callback,
  params,
  fullTouchable,
  isChecked,
  noBorder,
}: LineWithIconProps<Params>) {
  const { theme } = useTheme();
  const press = () => callback?.(params as Params);

  const icon = (name?: string) => {
    if (!name) return null;
    const fill = iconColor ?? color;
    const isKnown = name in appIcons || name in objectIcons;
    return (
      <PressableRow
        isPressable={!fullTouchable}
        accessibilityLabel={text}
        onPress={press}
        style={styles.icon}
        pressedStyle={styles.pressed}
      >
        {isAppIcon ? (
          <SvgDrawing document={appIcons[name]} width={iconSize} height={iconSize} fill={fill} />
        ) : (
          <PureIconRender img={isKnown ? `${name}.svg` : "empty"} size={iconSize} fill={fill} />
        )}
      </PressableRow>
    );
  };

  return (
    <PressableRow
      isPressable={fullTouchable === true}
      onPress={press}
      pressedStyle={styles.pressed}
      accessibilityRole={isChecked === undefined ? "button" : "checkbox"}
      aria-checked={isChecked}
    >
      <View style={[styles.row, !noBorder && [styles.border, { borderBottomColor: theme.divider_on_body }]]}>
        {icon(iconLeft)}
        {children ? (
          <View style={styles.content}>{children}</View>
        ) : (
          <Text style={[styles.text, { color }, textStyle]}>{text}</Text>
        )}
        {icon(iconRight)}
        {rightChevron && (
          <RightChevron
            color={iconColor}
            callback={fullTouchable ? undefined : press}
            accessibilityLabel={text}
          />
        )}
      </View>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingVertical: 6,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: space.s,
  },
  border: { borderBottomWidth: 1 },
  pressed: { opacity: 0.6, backgroundColor: colors.greyPale },
  icon: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
  content: { flex: 1, justifyContent: "center" },
  text: { flex: 1, minWidth: 0, fontSize: fontSizes.text, textAlign: "left" },
});
