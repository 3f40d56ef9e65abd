import { StyleSheet } from "react-native";
import { PureIconRender } from "@/icons";
import { Pressable } from "@/platform/press";
import { space, useTheme } from "@/theme";
import { chosen, StyledIconWrapperBlockView } from "@/ui";
import { ModeText } from "./texts";

interface ModeCellProps {
  icon: string;
  iconSize: number;
  /** The drawing's size, as a share of `iconSize`. */
  iconScale?: number;
  label?: string;
  selected?: boolean;
  selectedColor?: string;
  actionName?: string;
  /** Without it the cell can't be pressed. */
  doAction?: (actionName?: string) => void;
  iconFillColor?: string;
  /** Used where the palette has no colour for round icons. */
  backgroundColor?: string;
}

/** Returns a diameter with which discs inside each other share their middle pixel: their ring is even then. */
const evenDiameter = (size: number) => 2 * Math.round(size / 2);

/**
 * A round button with its name below. While it is selected, its ring and its icon are coloured, but not the small name,
 * which couldn't be read then.
 */
export function ModeCell({
  icon,
  iconSize,
  iconScale = 1,
  label,
  selected = false,
  selectedColor,
  actionName,
  doAction,
  iconFillColor,
  backgroundColor,
}: ModeCellProps) {
  const { theme } = useTheme();
  const ground = theme["widget--round--wrapper--color--background"] || backgroundColor;
  const accent = selected ? (selectedColor ?? theme.primary) : undefined;
  return (
    <Pressable
      onPress={() => doAction?.(actionName)}
      disabled={!doAction}
      accessible={Boolean(doAction)}
      accessibilityRole={doAction && "button"}
      accessibilityLabel={label}
      {...(doAction && chosen(selected))}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <StyledIconWrapperBlockView size={evenDiameter(1.1 * iconSize)} backgroundColor={accent ?? ground}>
        <StyledIconWrapperBlockView size={evenDiameter(1.05 * iconSize)} backgroundColor={ground}>
          <PureIconRender
            img={icon}
            size={iconSize * iconScale}
            fill={accent ?? iconFillColor ?? theme["card--color--icon"]}
          />
        </StyledIconWrapperBlockView>
      </StyledIconWrapperBlockView>
      {label !== undefined && (
        <ModeText color={theme["card--color--text"]} style={[styles.label, selected && styles.selected]}>
          {label}
        </ModeText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: "center", gap: space.xs },
  pressed: { opacity: 0.6 },
  // A name that is wider than its disc doesn't push the discs beside it aside.
  label: { marginHorizontal: -space.m },
  selected: { fontWeight: "bold" },
});
