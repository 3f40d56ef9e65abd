import type { ReactNode } from "react";
import { type ColorValue, StyleSheet } from "react-native";
import { PureIconRender } from "@/icons";
import { colors } from "@/theme";
import { PressArea, StyledIconWrapperBlockView } from "@/ui";

interface SettingsButtonProps {
  accessibilityLabel: string;
  onPress: () => void;
  backgroundColor?: ColorValue;
  /** Drawn in place of the pencil. */
  icon?: ReactNode;
}

/** The round button that lies on a picture and changes the picture. */
export function SettingsButton({
  accessibilityLabel,
  onPress,
  backgroundColor = colors.white,
  icon,
}: SettingsButtonProps) {
  return (
    <PressArea accessibilityLabel={accessibilityLabel} onPress={onPress} style={styles.button}>
      <StyledIconWrapperBlockView size={50} backgroundColor={backgroundColor}>
        {icon ?? <PureIconRender img="edit" size={30} fill={colors.black} appIcon />}
      </StyledIconWrapperBlockView>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  // Keeps a white button visible on a white picture.
  button: { borderRadius: 25, boxShadow: "0 1px 6px #00000059" },
});
