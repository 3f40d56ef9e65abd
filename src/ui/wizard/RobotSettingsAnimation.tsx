import { StyleSheet, View } from "react-native";
import { AnimationPlayer } from "@/animations";
import { creationInProgressAnimation } from "@/animations/documents";

/** A robot at work: the app is changing something by itself. */
export function RobotSettingsAnimation() {
  return (
    <View style={styles.picture}>
      <AnimationPlayer source={creationInProgressAnimation} />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1 } });
