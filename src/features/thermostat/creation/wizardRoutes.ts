import type { WizardRoutes } from "@/shell/navigation/WizardStack";
import { ThermostatWizardScheduleScreen } from "./schedule/ThermostatWizardScheduleScreen";
import { ThermostatWizardDefaultRangesScreen } from "./ThermostatWizardDefaultRangesScreen";
import { ThermostatWizardEndingScreen } from "./ThermostatWizardEndingScreen";
import { ThermostatWizardSelectObjectsScreen } from "./ThermostatWizardSelectObjectsScreen";

export const wizardRoutes: WizardRoutes = {
  thermostatSelectDevices: { component: ThermostatWizardSelectObjectsScreen },
  thermostatWizardSchedule: {
    component: ThermostatWizardScheduleScreen,
    params: { scheduleId: "week", title: "ADD_WEEK_SCHEDULE", next: "thermostatWizardScheduleWeekEnd" },
  },
  thermostatWizardScheduleWeekEnd: {
    component: ThermostatWizardScheduleScreen,
    params: {
      scheduleId: "weekend",
      title: "ADD_WEEK_END_SCHEDULE",
      next: "thermostatWizardScheduleDefault",
    },
  },
  thermostatWizardScheduleDefault: { component: ThermostatWizardDefaultRangesScreen },
  thermostatWizardEnding: { component: ThermostatWizardEndingScreen },
};
