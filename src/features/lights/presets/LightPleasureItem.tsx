import { StyleSheet, View } from "react-native";
import { PureIconRender } from "@/icons";
import { Pressable } from "@/platform/press";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";

const BORDER = 5;
const MAX_DIAMETER = 84;
/** In items narrower than this, in px, names are written smaller: long ones would otherwise touch. */
const NARROW = 90;

interface LightPleasureItemProps {
  color: string;
  label: string;
  /** The item's width, in px. Its ring is a little smaller. */
  size: number;
  onPress: () => void;
}

/** A colour to choose, as a ring around a lamp. */
export function LightPleasureItem({ color, label, size, onPress }: LightPleasureItemProps) {
  const { theme } = useTheme();
  const fill = theme["card--color--icon--wrapper--background"];
  const diameter = Math.min(size * 0.7, MAX_DIAMETER);
  const ring = { width: diameter, height: diameter, borderRadius: diameter / 2, borderColor: color };
  return (
    <Pressable role="button" onPress={onPress} style={[styles.item, { width: size }]}>
      {({ pressed }) => (
        <>
          <View style={[styles.ring, ring, { backgroundColor: pressed ? colors.greyPale : fill }]}>
            <PureIconRender img="light.svg" size={diameter * 0.4} fill={theme["card--color--icon"]} />
          </View>
          <Text style={[styles.label, size < NARROW && styles.small, { color: theme.neutral_dark }]}>
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: "center", gap: 6, paddingVertical: space.s, paddingHorizontal: 2 },
  ring: { alignItems: "center", justifyContent: "center", borderWidth: BORDER },
  label: { fontSize: fontSizes.small, textAlign: "center", textTransform: "uppercase" },
  small: { fontSize: fontSizes.tiny },
});
