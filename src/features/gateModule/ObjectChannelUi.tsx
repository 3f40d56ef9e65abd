import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { type PictogramName, pictograms } from "@/icons";
import { RoundButton } from "@/ui";

interface ObjectChannelUiProps {
  picture: PictogramName;
  label: string;
  isOn: boolean;
  /** Closes the contact. The button shows as pressed until the promise resolves. */
  onPress: () => Promise<void>;
}

/** One contact of the module, ringed while it is closed. */
export function ObjectChannelUi({ picture, label, isOn, onPress }: ObjectChannelUiProps) {
  const Picture = pictograms[picture];
  const [isPressed, setPressed] = useState(false);
  const press = async () => {
    setPressed(true);
    await onPress();
    setPressed(false);
  };
  return (
    <View style={styles.channel}>
      <RoundButton role="button" isOn={isOn} isPressed={isPressed} onPress={press} accessibilityLabel={label}>
        {(icon) => <Picture {...icon} />}
      </RoundButton>
    </View>
  );
}

const styles = StyleSheet.create({
  channel: { flex: 1, alignItems: "center", justifyContent: "center" },
});
