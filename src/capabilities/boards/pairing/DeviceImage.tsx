import { StyleSheet, View } from "react-native";
import { findEntry } from "@/config/findEntry";
import { Illustration, pictograms } from "@/icons";
import { colors, useTheme } from "@/theme";
import { productImages } from "./productImages";

const SIZE = 220;
const BADGE = 44;

function RoundCheck() {
  const { theme } = useTheme();
  return (
    <View style={[styles.badge, { backgroundColor: theme.success_medium }]}>
      <pictograms.check size={26} color={colors.white} />
    </View>
  );
}

/** The product that was found, in a ring with a tick. */
export function DeviceImage({ imageSource }: { imageSource: string }) {
  const { theme } = useTheme();
  const picture = findEntry(productImages, imageSource);
  return (
    <View style={styles.frame}>
      <View style={[styles.ring, { borderColor: theme.success_medium }]}>
        {picture && (
          <View style={styles.picture}>
            <Illustration name={picture} />
          </View>
        )}
      </View>
      <RoundCheck />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { height: "100%", maxHeight: SIZE, aspectRatio: 1, alignSelf: "center" },
  ring: {
    flex: 1,
    borderRadius: SIZE / 2,
    borderWidth: 3,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: colors.white,
  },
  // Pictures leave much room around the product.
  picture: { width: "130%", height: "130%" },
  badge: {
    position: "absolute",
    right: 12,
    bottom: 12,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
