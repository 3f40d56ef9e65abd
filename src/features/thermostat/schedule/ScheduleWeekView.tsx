import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { weekdayNames } from "@/i18n/weekdays";
import type { Navigation, RouteOf } from "@/shell/navigation/routes";
import { colors, fontSizes, space, Text } from "@/theme";
import { ScreenContainer } from "@/ui";
import { ScheduleDayComponent } from "./ScheduleDayComponent";
import { useWeek } from "./useWeek";

const RULE_COLOR = "#C3C3C3";

/** The seven days of a thermostat's programme. */
export function ScheduleWeekView({ route: { params } }: { route: RouteOf<"ThermostatScheduleWeek"> }) {
  const { i18n } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const { itemId } = params;
  const week = useWeek(itemId);
  const days = weekdayNames(i18n.language);

  const editDay = (dayIndex: number) =>
    navigation.navigate("ThermostatScheduleDay", { itemId, dayLabel: days[dayIndex], dayIndex });
  return (
    <ScreenContainer lightStyle headerTitle="Week">
      {week?.map((day, dayIndex) => (
        <View key={days[dayIndex]} style={styles.day}>
          <Text style={styles.name}>{days[dayIndex]}</Text>
          <ScheduleDayComponent
            scheduleDatas={day}
            dayId={dayIndex}
            dayLabel={days[dayIndex]}
            callback={editDay}
          />
        </View>
      ))}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  day: {
    gap: space.s,
    paddingTop: space.s,
    paddingBottom: space.l,
    borderBottomWidth: 2,
    borderBottomColor: RULE_COLOR,
  },
  name: { fontSize: fontSizes.heading, fontWeight: "bold", color: colors.black },
});
