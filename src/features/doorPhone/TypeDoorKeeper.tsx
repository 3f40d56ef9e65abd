import { Image, StyleSheet, View } from "react-native";
import { defaultDoorPhonePicture } from "@/icons";

/** The card of a door phone. Its page, which the card's header opens, looks and opens. */
export function TypeDoorKeeper() {
  return (
    <View style={styles.tile}>
      <Image source={defaultDoorPhonePicture} resizeMode="cover" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { height: 200, alignItems: "center" },
  // Fills the card of a phone, and stands whole in a wider one.
  picture: { width: "100%", maxWidth: 400, height: "100%" },
});
