import type { ReactNode } from "react";
import { appIcons } from "@/icons";
import { IconButtonRound } from "../iconButtons/IconButtonRound";

interface HeaderButtonProps {
  /** A name of the application's icon set. */
  img?: string;
  /** A drawing shown in place of `img`. */
  svgr?: ReactNode;
  callback?: () => void;
  fillColor?: string;
  iconSize?: number;
  accessibilityLabel?: string;
}

export function HeaderButton({
  img,
  svgr,
  callback,
  fillColor = "white",
  iconSize,
  accessibilityLabel = img,
}: HeaderButtonProps) {
  return (
    <IconButtonRound
      iconXml={img && appIcons[img]}
      svgr={svgr}
      iconSize={iconSize}
      strokeWidth={0}
      strokeColor={fillColor}
      callback={() => callback?.()}
      accessibilityLabel={accessibilityLabel}
    />
  );
}
