import { Image, StyleSheet, View } from "react-native";
import { defaultDoorPhonePicture } from "@/icons";

/** The card of a door phone. Its page, which the card's header opens, looks and opens. */
export function TypeDoorKeeper() {
  return (
    <View style={styles.tile}>
      <Image source={defaultDoorPhonePicture} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { height: 200 },
  picture: { width: "100%", height: "100%" },
});
