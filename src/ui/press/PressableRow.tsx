import type { ReactNode } from "react";
import { type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";
import { Pressable } from "@/platform/press";

interface PressableRowProps extends Omit<PressableProps, "style" | "disabled"> {
  isPressable: boolean;
  /** Only fingers press the row: keyboards and screen readers use the controls in it. */
  isUnnamed?: boolean;
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
}

const unnamed = { accessible: false, tabIndex: -1 } as const;

/**
 * The frame of a list row. A row that can't be pressed is a plain view: a disabled pressable would tell screen
 * readers that the controls inside it are disabled too.
 */
export function PressableRow({
  isPressable,
  isUnnamed,
  style,
  pressedStyle,
  children,
  ...props
}: PressableRowProps) {
  if (!isPressable) return <View style={style}>{children as ReactNode}</View>;
  return (
    <Pressable
      {...(isUnnamed ? unnamed : { accessibilityRole: "button" })}
      {...props}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    >
      {children}
    </Pressable>
  );
}
