import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors, useTheme } from "@/theme";
import { StatusGround, TextTheme } from "@/ui";
import { CloseMe } from "./CloseMe";

interface SignedOutFrameProps {
  /** What the cross at the top right does. */
  close: () => void;
  /** Stands above everything else. */
  above?: ReactNode;
  children: ReactNode;
}

/** The frame of the signed-out pages: a night-blue background, light texts, a cross to leave. */
export function SignedOutFrame({ close, above, children }: SignedOutFrameProps) {
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.fill, { backgroundColor: theme.primary_2_darker, paddingTop: top }]}>
      <StatusGround color={colors.black} />
      {above}
      <View style={styles.fill}>
        <CloseMe goBack={close} />
        <TextTheme textColor={theme.neutral_lighter}>{children}</TextTheme>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
