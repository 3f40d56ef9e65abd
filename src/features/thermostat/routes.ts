import type { RecordId } from "@/records/types";
import type { Within } from "@/shell/navigation/routes";

interface Thermostat {
  itemId: RecordId;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Opens the week, unless another screen is named. */
      ThermostatSchedule: Thermostat | Within<"ThermostatScheduleDate">;
      ThermostatScheduleWeek: Thermostat;
      ThermostatScheduleDay: Thermostat & { dayIndex: number; dayLabel?: string };
      ThermostatScheduleRange: Thermostat & { dayIndex: number; rangeIndex: number };
      ThermostatScheduleDate: Thermostat;

      ThermostatParameters: Thermostat;
      ThermostatWifiParameters: Thermostat & { deviceRef: string };
    }
  }
}
