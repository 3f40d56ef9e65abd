import { StyleSheet, View } from "react-native";
import { fontSizes, Text } from "@/theme";

/** For a device type that has no page. */
export function TypeDefaultDetails() {
  return (
    <View style={styles.box}>
      <View style={styles.icon}>
        <Text style={styles.text}>nope</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 150, alignItems: "center", justifyContent: "center" },
  icon: { width: 84, height: 84, borderRadius: 42, alignItems: "center", justifyContent: "center" },
  text: { fontSize: fontSizes.title, fontWeight: "bold" },
});
