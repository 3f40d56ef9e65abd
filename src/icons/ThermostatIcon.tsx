import { View } from "react-native";
import { useTheme } from "@/theme";
import { type Pictogram, pictograms } from "./pictograms";

/** The drawing of each thermostat mode, by its lower-case name. */
export const icons: Readonly<Record<string, Pictogram | undefined>> = {
  comfort: pictograms.sun,
  "comfort-1": pictograms.sunLow,
  "comfort-2": pictograms.sunLow,
  eco: pictograms.flash,
  night: pictograms.moon,
  frost_free: pictograms.frostFree,
  off: pictograms.closeCircle,
  absence: pictograms.logout,
};

type ModeColors = Readonly<Record<string, { colors: { icon: string } } | undefined>>;

/** The theme colour of each mode's drawing, by the mode's upper-case name. */
const scheduleModes: ModeColors = {
  ECO: { colors: { icon: "additional_1_light" } },
  COMFORT: { colors: { icon: "primary_1_medium" } },
  NIGHT: { colors: { icon: "information_medium" } },
  AWAY: { colors: { icon: "primary_2_medium" } },
  ABSENCE: { colors: { icon: "primary_2_medium" } },
  HOLIDAY: { colors: { icon: "primary_2_medium" } },
  FROST_FREE: { colors: { icon: "information_dark" } },
  MANUAL: { colors: { icon: "additional_2_light" } },
  OFF: { colors: { icon: "information_dark" } },
};

interface ThermostatIconProps {
  /** Mode name, in any case. */
  status?: string;
  /** Replaces the mode's own colour. */
  color?: string;
  size?: number;
  /** The mode table that names the colours; the schedule editors' one unless given. */
  modes?: ModeColors;
}

/** The drawing of a thermostat mode; a mode without one leaves the box empty. */
export function ThermostatIcon({
  status = "",
  color,
  size = 24,
  modes = scheduleModes,
}: ThermostatIconProps) {
  const { theme } = useTheme();
  const mode = status.toLowerCase();
  const Icon = Object.hasOwn(icons, mode) ? icons[mode] : undefined;
  const colorKey = modes[status.toUpperCase()]?.colors.icon;

  return (
    <View style={{ width: size, height: size }}>
      {Icon && <Icon color={color || (colorKey && theme[colorKey]) || undefined} />}
    </View>
  );
}
