import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/theme";
import { HeaderButton } from "./HeaderButton";

export interface ExtraButton {
  action: () => void;
  /** A name of the application's icon set. */
  icon?: string;
  /** A drawing shown in place of `icon`. */
  svgr?: ReactNode;
  accessibilityLabel?: string;
}

interface ExtraButtonsProps {
  options?: readonly ExtraButton[];
  color?: string;
}

/** The buttons at the right end of a header. */
export function ExtraButtons({ options = [], color }: ExtraButtonsProps) {
  if (options.length === 0) return null;
  return (
    <View style={styles.row}>
      {options.map(({ action, icon, svgr, accessibilityLabel }, index) => (
        <HeaderButton
          key={icon ?? index}
          img={icon}
          svgr={svgr}
          callback={action}
          fillColor={color}
          accessibilityLabel={accessibilityLabel}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: space.s,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: space.l,
  },
});
