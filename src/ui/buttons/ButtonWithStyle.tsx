import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Pressable } from "@/platform/press";
import type { TestIdProps } from "@/platform/testIds";
import { colors, Text } from "@/theme";

interface ButtonWithStyleProps {
  title?: string;
  onPress?: () => void;
  icon?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  buttonTestID?: TestIdProps;
}

/** A pressable text whose look comes from its caller. */
export function ButtonWithStyle({
  title,
  onPress,
  icon,
  titleStyle,
  buttonStyle,
  containerStyle,
  buttonTestID,
}: ButtonWithStyleProps) {
  return (
    <View style={containerStyle}>
      <Pressable
        accessibilityRole="button"
        testID={buttonTestID?.testID}
        onPress={() => onPress?.()}
        style={({ pressed }) => [buttonStyle, styles.square, pressed && styles.pressed]}
      >
        {({ pressed }) => (
          <View style={[styles.row, pressed && styles.pressedContent]}>
            {icon}
            <Text style={[titleStyle, styles.title]}>{title}</Text>
          </View>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  square: { borderRadius: 0 },
  pressed: { backgroundColor: colors.greyPale },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  pressedContent: { opacity: 0.3 },
  title: { padding: 10, textAlign: "center" },
});
