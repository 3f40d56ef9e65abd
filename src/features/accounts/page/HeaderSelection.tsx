import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors, useTheme } from "@/theme";
import { HeaderButton, HeaderWithBack, type HeaderWithBackProps, StatusGround } from "@/ui";

interface HeaderSelectionProps extends HeaderWithBackProps {
  closeAction?: () => void;
  /** The header shows while this list holds something. */
  selected?: readonly unknown[];
  buttons?: readonly { icon: string; action: () => void }[];
  /** Colour of the buttons' icons. */
  color?: string;
}

const HEIGHT = 100;

/** A header that slides over a page while items of it are selected. */
export function HeaderSelection({
  closeAction,
  selected = [],
  buttons = [],
  title = "sélection",
  color = colors.white,
  ...header
}: HeaderSelectionProps) {
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  const isShown = selected.length > 0;
  const hiddenOffset = -HEIGHT - top;
  const offset = useSharedValue(hiddenOffset);

  useEffect(() => {
    offset.value = withTiming(isShown ? 0 : hiddenOffset, { duration: 250, easing: Easing.linear });
  }, [isShown, offset, hiddenOffset]);

  const position = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));

  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[styles.layer, { backgroundColor: theme.primary_2_darker, paddingTop: top }, position]}
    >
      {isShown && <StatusGround color={colors.black} />}
      <HeaderWithBack
        backIcon="Close"
        backIconSize={24}
        goBack={{ action: closeAction }}
        title={title}
        color={color}
        noShadow
        screenHeaderButtons={buttons.map(({ icon, action }) => (
          <HeaderButton key={icon} img={icon} fillColor={color} callback={action} />
        ))}
        {...header}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    minHeight: HEIGHT,
    justifyContent: "center",
    zIndex: 1,
  },
});
