import { View } from "react-native";
import { findEntry } from "@/config/findEntry";
import { type Pictogram, pictograms } from "@/icons";
import { useTheme } from "@/theme";
import { thermostatModes } from "./modes";

/** The drawing of each mode, by its lower-case name. */
const icons: Readonly<Record<string, Pictogram>> = {
  comfort: pictograms.sun,
  "comfort-1": pictograms.sunLow,
  "comfort-2": pictograms.sunLow,
  eco: pictograms.flash,
  night: pictograms.moon,
  frost_free: pictograms.frostFree,
  off: pictograms.closeCircle,
  absence: pictograms.logout,
  holiday: pictograms.logout,
};

interface ThermostatIconProps {
  /** Mode name, in capitals or small letters. */
  status?: string;
  /** Replaces the mode's own colour. */
  color?: string;
  size?: number;
}

/** The drawing of a thermostat mode; some modes have none. */
export function ThermostatIcon({ status = "", color, size = 24 }: ThermostatIconProps) {
  const { theme } = useTheme();
  const Icon = findEntry(icons, status.toLowerCase());
  if (!Icon) return null;
  const colorKey = findEntry(thermostatModes, status.toUpperCase())?.colors.icon;
  return (
    <View style={{ width: size, height: size }}>
      <Icon color={color || (colorKey && theme[colorKey]) || undefined} />
    </View>
  );
}
