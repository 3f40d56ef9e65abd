import { StyleSheet, View } from "react-native";

/** What the phone shows over its lock screen while somebody calls. */
export function FullscreenNotification() {
  return <View style={styles.frame} />;
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: "black" } });
