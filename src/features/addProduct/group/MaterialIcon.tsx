/*
 * Draws an icon of the Material set and hides it from screen readers, so the text beside it must
 * carry the meaning.
 */
import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import type { ComponentProps } from "react";

export type MaterialIconName = ComponentProps<typeof MaterialIcons>["name"];

interface MaterialIconProps {
  name: MaterialIconName;
  size?: number;
  color?: string;
}

export function MaterialIcon({ name, size = 40, color }: MaterialIconProps) {
  return <MaterialIcons aria-hidden name={name} size={size} color={color} />;
}
