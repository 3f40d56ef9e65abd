import { createStackNavigator } from "@react-navigation/stack";
import type { RecordId } from "@/records/types";
import type { Routes } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { SliderDay } from "./dayEditor/SliderDay";
import { ScheduleDates } from "./holidays/ScheduleDates";
import { ScheduleDayRange } from "./rangeEditor/ScheduleDayRange";
import { ScheduleWeekView } from "./ScheduleWeekView";

const Stack = createStackNavigator<Routes>();

interface ThermostatScheduleProps {
  route: { params?: { itemId?: RecordId } };
}

/** A thermostat's week and its holidays. */
export function ThermostatSchedule({ route }: ThermostatScheduleProps) {
  return (
    <Stack.Navigator screenOptions={stackOptions} screenLayout={screenLayout}>
      <Stack.Screen name="ThermostatScheduleWeek" component={ScheduleWeekView} initialParams={route.params} />
      <Stack.Screen name="ThermostatScheduleDay" component={SliderDay} options={{ gestureEnabled: false }} />
      <Stack.Screen name="ThermostatScheduleRange" component={ScheduleDayRange} />
      <Stack.Screen name="ThermostatScheduleDate" component={ScheduleDates} />
    </Stack.Navigator>
  );
}
