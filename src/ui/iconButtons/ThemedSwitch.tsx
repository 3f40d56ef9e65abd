import { type ColorValue, Switch, type SwitchProps } from "react-native";
import { useTheme } from "@/theme";

interface ThemedSwitchProps extends Omit<SwitchProps, "trackColor" | "thumbColor" | "ios_backgroundColor"> {
  /** Track colour when on. */
  activeColor?: ColorValue;
}

/** The platform's switch in the palette's colours. */
export function ThemedSwitch({ activeColor, ...props }: ThemedSwitchProps) {
  const { theme } = useTheme();
  // Browsers' switch has a colour of its own for the thumb of a switch that is on.
  const browserThumb = { activeThumbColor: theme.onPrimary };
  return (
    <Switch
      {...props}
      {...browserThumb}
      trackColor={{ false: theme.dark_body_darker, true: activeColor ?? theme.primary }}
      thumbColor={theme.onPrimary}
      ios_backgroundColor={theme.dark_body_darker}
    />
  );
}
