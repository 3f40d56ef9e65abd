import { getCity } from "@/store/selectors";
import type { RootState } from "@/store/state";
import { getLostPlans } from "./city/sunPlans";
import { getOrphans } from "./tasks/orphans";

/** Whether something is planned for a device that exists no more, or for a city that the home has left. */
export const hasLostPlans = (state: RootState) =>
  getOrphans(state).size > 0 || (getCity(state) !== undefined && getLostPlans(state).length > 0);
