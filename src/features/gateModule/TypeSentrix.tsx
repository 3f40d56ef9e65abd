import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { WidgetProps } from "@/device/contract";
import { pulseModule } from "@/device/gates/pulseGate";
import { colors, space } from "@/theme";
import { channels, isOn, openAction } from "./channels";
import { ObjectChannelUi } from "./ObjectChannelUi";

/** The gate module: a button for the whole gate, and one for people on foot. */
export function TypeSentrix({ uObject }: Pick<WidgetProps, "uObject">) {
  const { t } = useTranslation();
  const { itemId, statuses } = uObject;
  const [vehicle, pedestrian] = channels.map(({ actionId, picture, textKey }) => (
    <ObjectChannelUi
      key={actionId}
      picture={picture}
      label={t(textKey)}
      isOn={isOn(statuses, actionId)}
      onPress={() =>
        pulseModule(itemId, openAction(actionId), (name, value) => isOn({ [name]: value }, actionId))
      }
    />
  ));
  return (
    <View style={styles.row}>
      {vehicle}
      <View style={styles.separator} />
      {pedestrian}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexGrow: 1, minHeight: 150 },
  separator: { width: 1, marginVertical: space.xl, backgroundColor: colors.greyMedium },
});
