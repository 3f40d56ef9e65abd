import type { ReactNode } from "react";
import { type ColorValue, StyleSheet, View } from "react-native";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { StyledIconWrapperBlockView } from "../buttons/StyledIconWrapper";

interface IconDiscProps {
  diameter: number;
  backgroundColor?: ColorValue;
  caption?: string;
  children: ReactNode;
}

/** The disc of an icon button with its caption below. */
export function IconDisc({ diameter, backgroundColor, caption, children }: IconDiscProps) {
  const { theme } = useTheme();
  return (
    <View style={styles.column}>
      <StyledIconWrapperBlockView size={diameter} backgroundColor={backgroundColor}>
        {children}
      </StyledIconWrapperBlockView>
      {caption && <Text style={[styles.caption, { color: theme["card--color--text"] }]}>{caption}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center" },
  caption: { fontSize: fontSizes.small, textAlign: "center", marginTop: space.xs },
});
