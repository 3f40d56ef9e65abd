import { Image, StyleSheet, View } from "react-native";
import { defaultDoorPhonePicture } from "@/icons";

/** The card of a door phone, which only shows a picture. Its header leads to the page that calls and opens the door. */
export function TypeDoorKeeper() {
  return (
    <View style={styles.tile}>
      <Image source={defaultDoorPhonePicture} resizeMode="cover" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { height: 200, alignItems: "center" },
  // Fills the card on a phone. Without `maxWidth`, a wider card would crop the picture. There, it has corners of its own.
  picture: { width: "100%", maxWidth: 400, height: "100%", borderRadius: 16 },
});
