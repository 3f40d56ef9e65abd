import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { DeleteObjectButton } from "@/device/page/DeleteObjectButton";
import { NameLine } from "@/device/page/NameLine";
import type { Navigation, RouteOf } from "@/shell/navigation/routes";
import { colors, fontSizes, space, Text } from "@/theme";
import { Button, H2, P, ScreenContainer, SettingsLine, StepSlider } from "@/ui";
import { isGatewayThermostat, readHolidays, readModeSetpoints } from "../readThermostat";
import { useThermostat } from "../useThermostat";
import { SetPointLines } from "./SetPointLines";
import { SimpleSlider } from "./SimpleSlider";
import { useRefusals } from "./useRefusals";

/** What the thermostat can add to the temperature that it measures, in °C. */
const offsets = Array.from({ length: 13 }, (_, at) => at / 2 - 3);
/** For how many minutes new radio devices may join through the thermostat. */
const JOINING_TIME = 4;

export function ThermostatParameters({ route: { params } }: { route: RouteOf<"ThermostatParameters"> }) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const { itemId } = params;
  const { objectDatas, statuses, set } = useThermostat(itemId);
  const { refusals, tell } = useRefusals(set);
  const { startDate = "---", endDate = "---" } = readHolidays(statuses);
  if (!objectDatas) return null;

  const { gw } = objectDatas;
  const openHolidays = () =>
    navigation.navigate("ThermostatSchedule", { screen: "ThermostatScheduleDate", params: { itemId } });
  return (
    <ScreenContainer lightStyle headerTitle={t("heater:PARAMETERS_HEADER")}>
      <View style={styles.body}>
        <P>{t("heater:ADVANCED_PARAMETERS_DESCRIPTION")}</P>
        <NameLine itemId={itemId} title={t("thermostat:DEVICE_NAME")} />
        <View>
          <SettingsLine
            title="HOLIDAYS"
            subTitle={`${startDate}   >   ${endDate}`}
            actionType="navigate"
            fullTouchable
            callback={openHolidays}
          />
        </View>
        <View>
          <H2>{t("thermostat:MODE_SECTION_TITLE")}</H2>
          <SetPointLines itemId={itemId} setpoints={readModeSetpoints(objectDatas)} />
        </View>
        <View>
          <Text style={styles.label}>Offset</Text>
          <StepSlider
            key={refusals}
            id="temperature_offset"
            steps={offsets}
            status={Number(statuses.temperature_offset) || 0}
            onComplete={(_, offset) => tell("temperature_offset", offset)}
            labels={[offsets[0], offsets.at(-1)].map((offset) => `${offset}°C`)}
            accessibilityLabel="Offset"
            unit="°C"
          />
        </View>
        <View>
          <Text style={styles.label}>Brightness</Text>
          <SimpleSlider
            key={refusals}
            id="brightness"
            status={Number(statuses.brightness) || 1}
            onComplete={(_, brightness) => tell("brightness", brightness, false)}
            labels={["0", "100"]}
            accessibilityLabel="Brightness"
          />
        </View>
        <Button altStyle title="permit join" onPress={() => set("permit_join", JOINING_TIME, false)} />
        <DeleteObjectButton
          title={t("thermostat:DELETE_OBJECT")}
          gateway={isGatewayThermostat(objectDatas) && gw ? Number(gw) : undefined}
        />
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.xl, paddingBottom: space.xl },
  label: { fontSize: fontSizes.label, fontWeight: "bold", color: colors.black },
});
