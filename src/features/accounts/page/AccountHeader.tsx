import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors, useTheme } from "@/theme";
import { Band, HeaderWithBack, type HeaderWithBackProps, StatusGround } from "@/ui";

export interface AccountHeaderProps extends HeaderWithBackProps {
  /** Drawn under the header. */
  headerSelection?: ReactNode;
}

/** The header of the account's inner pages. Without `goBack` it goes back one screen. */
export function AccountHeader({ headerSelection, ...header }: AccountHeaderProps) {
  const { baseColors } = useTheme();
  const { top } = useSafeAreaInsets();
  const backgroundColor = header.bgColor ?? baseColors.headerBackgroundColor;
  // A header with a shadow has to stand at the block's lower edge.
  const justifyContent = header.noShadow ? "center" : "flex-end";
  return (
    <Band style={[styles.block, { backgroundColor, paddingTop: top, justifyContent }]}>
      <StatusGround color={backgroundColor ?? colors.white} />
      <HeaderWithBack themeDependency centered backSVG {...header} />
      {headerSelection}
    </Band>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: 84 },
});
