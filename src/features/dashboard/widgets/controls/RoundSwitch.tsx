import { Pressable, StyleSheet } from "react-native";
import { PureIconRender } from "@/icons";
import { useTheme } from "@/theme";
import { buildTestId, WidgetIconRoundWrapper } from "@/ui";

const ICON_SIZE = 48;

interface RoundSwitchProps {
  /** Name of the device's icon. */
  img: string;
  isOn: boolean;
  /** State pictures to lay over the icon. */
  activeStatusesImages?: readonly (string | undefined)[];
  onPress: () => void;
  accessibilityLabel?: string;
  testId?: string;
}

/** The round button that switches a device, ringed and coloured while it is on. */
export function RoundSwitch({
  img,
  isOn,
  activeStatusesImages,
  onPress,
  accessibilityLabel,
  testId,
}: RoundSwitchProps) {
  const { theme } = useTheme();
  const onColor = theme["widget--round--wrapper--color--border"];
  return (
    <WidgetIconRoundWrapper iconSize={ICON_SIZE} checkOn={isOn ? "on" : "off"}>
      <Pressable
        {...buildTestId(testId)}
        accessibilityLabel={accessibilityLabel}
        role="switch"
        aria-checked={isOn}
        onPress={onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <PureIconRender
          img={img}
          size={ICON_SIZE}
          fill={isOn ? onColor : theme["card--color--icon"]}
          greenOn={onColor}
          activeStatusesImages={activeStatusesImages}
        />
      </Pressable>
    </WidgetIconRoundWrapper>
  );
}

const styles = StyleSheet.create({
  button: {
    width: ICON_SIZE * 1.6,
    height: ICON_SIZE * 1.6,
    borderRadius: ICON_SIZE * 0.8,
    alignItems: "center",
    justifyContent: "center",
  },
  pressed: { backgroundColor: "#CCCCCC" },
});
