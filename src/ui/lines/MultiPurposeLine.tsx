import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { PureIconRender } from "@/icons";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { PressableRow } from "../press/PressableRow";
import { LineControl, type LineControlProps } from "./LineControl";

export interface MultiPurposeLineProps<Id = unknown, Value = unknown, LongPressData = unknown>
  extends Omit<LineControlProps<Id, Value>, "label" | "isRowPressable"> {
  title?: ReactNode;
  /** Under the title, or below the whole row with `subtitleAppart`. */
  subTitle?: ReactNode;
  subtitleAppart?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  /** Comma-separated icon names, drawn one over the other. */
  icon?: string;
  iconSize?: number;
  /** Icon name at the start of the text. */
  titleIcon?: string;
  /** Drawing before the title; the subtitle is indented as far. */
  titleIconComponent?: ReactNode;
  titleIconSize?: number;
  iconLeft?: ReactNode;
  /** A tap anywhere on the row calls `callback`. */
  fullTouchable?: boolean;
  longPress?: (data: LongPressData) => void;
  longPressData?: LongPressData;
  /** Hold time of a long press, in seconds. */
  delayLongPressDuration?: number;
  /** Bold texts. */
  active?: boolean;
  selected?: boolean;
  selectedBgColor?: string;
  bottomLineColor?: string;
  noBottomLine?: boolean;
  /** Horizontal padding of the row and margins of its bottom line, in px. */
  enlarge?: number;
  paddingVertical?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

function iconFiles(icon?: string): string[] {
  if (!icon) return [];
  return icon.split(",").map((name) => (name.includes(".svg") ? name : `${name}.svg`));
}

const hasControl = <Id, Value>({
  actionType,
  switchAction,
  displayText,
  callback,
}: LineControlProps<Id, Value>) =>
  ["switch", "browser", "select"].includes(actionType ?? "") ||
  Boolean(switchAction || (displayText && callback));

/** The standard list row: icons, texts and one control at the right, which report the row's `id` and `value`. */
export function MultiPurposeLine<Id = unknown, Value = unknown, LongPressData = unknown>({
  title,
  subTitle,
  subtitleAppart,
  titleStyle,
  subtitleStyle,
  icon,
  iconSize = 32,
  titleIcon,
  titleIconComponent,
  titleIconSize = 16,
  iconLeft,
  fullTouchable,
  longPress,
  longPressData,
  delayLongPressDuration = 3,
  active,
  selected,
  selectedBgColor,
  color,
  bottomLineColor,
  noBottomLine,
  enlarge = 0,
  paddingVertical,
  containerStyle,
  ...control
}: MultiPurposeLineProps<Id, Value, LongPressData>) {
  const { theme } = useTheme();
  const textColor = color ?? theme.onBody;
  const textStyle = [styles.text, { color: textColor }, active && styles.active];
  const icons = iconFiles(icon);
  const isPressable = Boolean(fullTouchable || longPress);
  const { callback, id, value } = control;

  const titleIconBox = titleIconComponent && (
    <View style={{ width: titleIconSize, height: titleIconSize }}>{titleIconComponent}</View>
  );
  const subtitleLine = (
    <View style={styles.line}>
      {titleIconBox && <View style={styles.unseen}>{titleIconBox}</View>}
      <Text style={[textStyle, styles.subtitle, subtitleStyle]}>{subTitle}</Text>
    </View>
  );

  return (
    <PressableRow
      isPressable={isPressable}
      // Screen readers use the row's control, which does the same: a button can't hold another button.
      isUnnamed={hasControl(control)}
      onPress={() => fullTouchable && callback?.(id as Id, value as Value)}
      onLongPress={longPress && (() => longPress(longPressData as LongPressData))}
      delayLongPress={delayLongPressDuration * 1000}
      style={containerStyle}
      pressedStyle={fullTouchable && styles.pressed}
    >
      <View
        style={[
          styles.row,
          { paddingHorizontal: enlarge },
          selected && {
            backgroundColor: selectedBgColor || theme["multipurposeline-selected-background"],
          },
        ]}
      >
        {icons.length > 0 && (
          <View style={[styles.icons, { width: iconSize + 8, height: iconSize + 8 }]}>
            {icons.map((file) => (
              <View key={file} style={styles.stackedIcon}>
                <PureIconRender img={file} size={iconSize} fill={textColor} appIcon />
              </View>
            ))}
          </View>
        )}
        {iconLeft}
        <View style={[styles.texts, { paddingVertical: paddingVertical || 20 }]}>
          {!!titleIcon && <PureIconRender img={titleIcon} size={titleIconSize} fill={textColor} />}
          <View style={styles.column}>
            <View style={styles.line}>
              {titleIconBox}
              <Text style={[textStyle, titleStyle]}>{title}</Text>
            </View>
            {subTitle && !subtitleAppart ? subtitleLine : null}
          </View>
        </View>
        <LineControl
          {...control}
          color={textColor}
          isRowPressable={fullTouchable}
          label={typeof title === "string" ? title : undefined}
        />
      </View>
      {subTitle && subtitleAppart ? <View style={styles.apart}>{subtitleLine}</View> : null}
      <View
        style={[
          styles.bottomLine,
          {
            marginHorizontal: enlarge,
            borderBottomColor: noBottomLine ? "transparent" : (bottomLineColor ?? textColor),
          },
        ]}
      />
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.s },
  pressed: { opacity: 0.6 },
  icons: { alignItems: "center", justifyContent: "center" },
  stackedIcon: { position: "absolute" },
  texts: { flex: 1, flexDirection: "row", alignItems: "center", gap: space.s, overflow: "hidden" },
  column: { flex: 1 },
  line: { flexDirection: "row", alignItems: "center", gap: space.s },
  text: { fontSize: fontSizes.label, flexShrink: 1 },
  subtitle: { fontSize: fontSizes.text },
  active: { fontWeight: "bold" },
  unseen: { opacity: 0 },
  apart: { width: "100%", paddingBottom: space.m },
  bottomLine: { height: 1, borderBottomWidth: 1 },
});
