import { StyleSheet, View } from "react-native";
import { AnimationPlayer } from "@/animations";
import { houseLoaderAnimation } from "@/animations/documents";

/** Fills the page while a new door is registered. */
export function AnimatedLoaderMaison() {
  return (
    <View style={styles.page}>
      <View style={styles.animation}>
        <AnimationPlayer source={houseLoaderAnimation} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center" },
  animation: { width: 200, height: 200 },
});
