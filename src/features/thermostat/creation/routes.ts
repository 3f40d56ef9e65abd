/*
 * Tells the type checker which parameters each route of the wizard takes. Merged into React
 * Navigation's global list, the types hold wherever these routes are used.
 */
import type { ChosenProduct } from "@/device/routes";
import type { RouteTaking } from "@/shell/navigation/routes";
import type { PassDatas } from "./newThermostat";

interface CreationStep {
  passDatas?: PassDatas;
}

interface ScheduleStep extends CreationStep {
  /**
   * Decides where the hours are stored: "week" leads to week_ranges. Without it, the screen takes
   * "week".
   */
  scheduleId?: "week" | "weekend";
  /** The key of one of the thermostat's texts. */
  title?: string;
  /**
   * The step after this one; if absent, the default modes are asked next.
   */
  next?: RouteTaking<CreationStep>;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AddThermostat: ChosenProduct;
      thermostatSelectDevices: undefined;
      thermostatWizardSchedule: ScheduleStep | undefined;
      thermostatWizardScheduleWeekEnd: ScheduleStep | undefined;
      thermostatWizardScheduleDefault: CreationStep | undefined;
      thermostatWizardEnding: CreationStep | undefined;
    }
  }
}
