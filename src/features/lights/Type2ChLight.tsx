import { StyleSheet, View } from "react-native";
import { switchOver } from "@/device/commands/onOff";
import { statusCommandOf } from "@/device/commands/statusCommandOf";
import type { WidgetProps } from "@/device/contract";
import { Assets } from "@/device/statusImages";
import { colors, space } from "@/theme";
import { RoundSwitch } from "@/ui";

type Channel = 1 | 2;

/** A module with two lights, each with its own switch. */
export function Type2ChLight({ uObject }: Pick<WidgetProps, "uObject">) {
  const { name, statuses } = uObject;
  const switchTo = statusCommandOf(uObject);

  const renderChannel = (channel: Channel) => {
    const statusName = `s${channel}`;
    const status = statuses?.[statusName];
    const toggle = () => {
      const target = switchOver(status);
      switchTo(`${target.action} S${channel}`, target.status, statusName);
    };
    return (
      <View style={styles.channel}>
        <RoundSwitch
          img="KavelaLight"
          isOn={status === "on"}
          activeStatusesImages={Assets.get2ChLightStatusIcon(status)}
          onPress={toggle}
          accessibilityLabel={`${name} ${channel}`}
        />
      </View>
    );
  };

  return (
    <View style={styles.row}>
      {renderChannel(1)}
      <View style={styles.separator} />
      {renderChannel(2)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexGrow: 1, minHeight: 150 },
  channel: { flex: 1, alignItems: "center", justifyContent: "center" },
  separator: { width: 1, marginVertical: space.xl, backgroundColor: colors.greyMedium },
});
