import { useRef } from "react";
import { type ColorValue, type GestureResponderEvent, Switch, type SwitchProps } from "react-native";
import { isMeant } from "@/platform/press";
import { useTheme } from "@/theme";

interface ThemedSwitchProps extends Omit<SwitchProps, "trackColor" | "thumbColor" | "ios_backgroundColor"> {
  /** Track colour when on. */
  activeColor?: ColorValue;
}

/** The platform's switch in the palette's colours. */
export function ThemedSwitch({ activeColor, onValueChange, ...props }: ThemedSwitchProps) {
  const { theme } = useTheme();
  // Phones and browsers change the switch without asking the app. So `look` judges the touch before the change, and a
  // press that was meant for another button changes nothing.
  const counts = useRef(true);
  const look = (event: GestureResponderEvent) => {
    counts.current = isMeant(event);
  };
  const clicks = { onClick: look };
  // In browsers the thumb of a switch that is on has a colour of its own.
  const browserThumb = { activeThumbColor: theme.onPrimary };
  return (
    <Switch
      {...props}
      {...browserThumb}
      {...clicks}
      onTouchStart={look}
      onValueChange={(value) => (counts.current ? onValueChange?.(value) : undefined)}
      trackColor={{ false: theme.dark_body_darker, true: activeColor ?? theme.primary }}
      thumbColor={theme.onPrimary}
      ios_backgroundColor={theme.dark_body_darker}
    />
  );
}
