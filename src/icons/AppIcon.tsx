import { StyleSheet, View } from "react-native";
import { findEntry } from "@/config/findEntry";
import { Pressable } from "@/platform/press";
import { type PictogramName, pictograms } from "./pictograms";

const library: Record<string, PictogramName> = {
  ArrowLeft: "leftArrow",
  ChevronLeft: "chevronLeft",
  ChevronRight: "chevronRight",
  Close: "close",
  CloseCircle: "closeCircle",
  Danger: "danger",
  DangerLinear: "dangerLine",
  HomeWifi: "homeWifi",
  Lock: "lock",
  MdEye: "eye",
  MdEyeOff: "eyeOff",
  MdRefresh: "refresh",
  MdWifi: "wifi",
  StopCircle: "stopCircle",
  WifiDisconnected: "wifiOff",
};

interface AppIconProps {
  name?: string;
  color?: string;
  size?: number;
  /** Fills the parent view, whatever `size` says. */
  full?: boolean;
  onPress?: (id?: string) => void;
  id?: string;
}

/** A named interface icon in a square that can be pressed; an unknown name draws the padlock. */
export function AppIcon({ name = "", color = "black", size = 24, full, onPress, id }: AppIconProps) {
  const Icon = pictograms[findEntry(library, name) ?? "lock"];
  return (
    <Pressable
      disabled={!onPress}
      accessible={Boolean(onPress)}
      hitSlop={10}
      onPress={() => onPress?.(id)}
      style={full && styles.full}
      accessibilityRole={onPress && "button"}
    >
      <View style={full ? styles.full : { width: size, height: size }}>
        <Icon color={color} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  full: { width: "100%", height: "100%" },
});
