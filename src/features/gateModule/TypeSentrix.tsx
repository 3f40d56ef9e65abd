import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Api } from "@/cloud/Api";
import { SIGN_OF_LIFE } from "@/cloud/commands/readWhileDeaf";
import { shownBy } from "@/cloud/commands/recipients";
import { tellCommandFailure } from "@/cloud/commands/tellCommandFailure";
import type { WidgetProps } from "@/device/contract";
import { pulseGate } from "@/device/gates/pulseGate";
import type { RecordId } from "@/records/types";
import { colors, space } from "@/theme";
import { pause } from "@/timing";
import { channels, isOn, openAction } from "./channels";
import { ObjectChannelUi } from "./ObjectChannelUi";

/** The cloud takes an impulse for a module without power, too: whoever opens from afar would believe that it opens. */
async function tellIfSilent(id: RecordId) {
  await pause(SIGN_OF_LIFE);
  const module = await Api.readRecord(shownBy(id));
  if (module?.connected === false) tellCommandFailure(id);
}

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
      onPress={() => {
        const isSign = (name: string, value: string) => isOn({ [name]: value }, actionId);
        const { isTaken, isOver } = pulseGate(itemId, openAction(actionId), isSign);
        isTaken.then((taken) => (taken ? tellIfSilent(itemId) : undefined));
        return isOver;
      }}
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
