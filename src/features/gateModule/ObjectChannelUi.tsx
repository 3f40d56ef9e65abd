import { StyleSheet, View } from "react-native";
import { type PictogramName, pictograms } from "@/icons";
import { RoundButton } from "@/ui";

interface ObjectChannelUiProps {
  picture: PictogramName;
  label: string;
  isOn: boolean;
  onPress: () => void;
}

/** One contact of the module, ringed while it is closed. */
export function ObjectChannelUi({ picture, label, isOn, onPress }: ObjectChannelUiProps) {
  const Picture = pictograms[picture];
  return (
    <View style={styles.channel}>
      <RoundButton role="button" isOn={isOn} onPress={onPress} accessibilityLabel={label}>
        {(icon) => <Picture {...icon} />}
      </RoundButton>
    </View>
  );
}

const styles = StyleSheet.create({
  channel: { flex: 1 },
});
