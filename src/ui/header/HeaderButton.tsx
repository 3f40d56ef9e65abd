import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { appIcons, SvgDrawing } from "@/icons";
import { colors } from "@/theme";
import { PressArea } from "../press/PressArea";

const SIZE = 24;
/** Width and height of the area that a finger can hit, in px. */
const REACH = 44;

interface HeaderButtonProps {
  /** A name of the application's icon set. */
  img?: string;
  /** A drawing shown in place of `img`. */
  svgr?: ReactNode;
  callback?: () => void;
  fillColor?: string;
  accessibilityLabel?: string;
}

/** An icon button. Every card has several, so it is built from as few elements as possible. */
export function HeaderButton({
  img,
  svgr,
  callback,
  fillColor = colors.white,
  accessibilityLabel = img,
}: HeaderButtonProps) {
  return (
    <PressArea
      onPress={() => callback?.()}
      accessibilityLabel={accessibilityLabel}
      reach={(REACH - SIZE) / 2}
      style={styles.icon}
    >
      {svgr ?? (
        <SvgDrawing
          document={img && appIcons[img]}
          width="100%"
          height="100%"
          viewBox="0 0 48 48"
          preserveAspectRatio="xMinYMin slice"
          fill={fillColor}
        />
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  icon: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
});
