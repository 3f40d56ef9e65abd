import { View } from "react-native";
import { modeOf } from "./modes";

interface WirePilotIconProps {
  /** A mode, as the module reports it. */
  status?: unknown;
  /** Replaces the mode's own colour. */
  color?: string;
  size?: number;
}

/** The picture of a mode; an unknown one leaves the box empty. */
export function WirePilotIcon({ status, color, size = 24 }: WirePilotIconProps) {
  const mode = modeOf(status);
  return (
    <View style={{ width: size, height: size }}>{mode && <mode.icon color={color ?? mode.color} />}</View>
  );
}
