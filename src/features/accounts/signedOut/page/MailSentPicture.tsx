import { StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";

export function MailSentPicture() {
  return (
    <View style={styles.disc}>
      <Illustration name="mailSent" width={144} height={108} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 192,
    height: 192,
    borderRadius: 96,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "white",
  },
});
