import { ScrollView, StyleSheet, View } from "react-native";
import { Illustration, type IllustrationName } from "@/icons";
import { space } from "@/theme";
import { Button, type ButtonProps, H2 } from "@/ui";

interface WeatherStepProps {
  picture: IllustrationName;
  text: string;
  buttons: (Pick<ButtonProps, "altStyle" | "disabled" | "onPress"> & { title: string })[];
}

export function WeatherStep({ picture, text, buttons }: WeatherStepProps) {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.picture}>
        <Illustration name={picture} />
      </View>
      <H2 centered>{text}</H2>
      <View style={styles.buttons}>
        {buttons.map(({ title, ...button }) => (
          <View key={title} style={styles.button}>
            <Button {...button} title={title.toUpperCase()} />
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center", padding: space.xl },
  picture: { height: 200, marginBottom: space.l },
  buttons: { flexDirection: "row", gap: space.m, marginTop: space.xxl },
  button: { flex: 1 },
});
