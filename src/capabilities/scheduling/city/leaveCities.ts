import { Api } from "@/cloud/Api";
import { lookAfter, pursueAim } from "@/cloud/aims/pursueAim";
import { answerOf } from "@/cloud/aims/recordAims";
import { type AimKind, THE_HOME } from "@/cloud/aims/types";
import { succeeded } from "@/cloud/results";
import { watchSignOut } from "@/cloud/session/signOuts";
import { deviceOfTask } from "@/records/taskDescription";
import type { RecordId, StoredObject } from "@/records/types";
import { objectDelete } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getCity, getFormerCities } from "@/store/selectors";
import type { RootState } from "@/store/state";
import { type PlannedTask, taskAim } from "../tasks/taskAim";
import { getLostPlans, getPlansOf } from "./sunPlans";

function movePlan({ name }: StoredObject): Promise<boolean> {
  const move = (task: PlannedTask): PlannedTask | undefined => {
    const city = getCity(appState())?.id;
    // What is half is being saved, perhaps by another phone.
    const isWhole = task.event !== undefined && task.script !== undefined;
    const isElsewhere = city !== undefined && String(task.weatherId) !== String(city);
    return isWhole && isElsewhere ? { ...task, weatherId: city } : undefined;
  };
  return pursueAim(taskAim, Number(deviceOfTask(name)), move, { subject: name, isQuiet: true });
}

/** Has plans follow the sun of the home's city. Answers whether none of them is left, other phones' new ones among them. */
async function movePlans(find: (state: RootState) => StoredObject[]): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  const plans = find(appState());
  for (const plan of plans) if (hasSignedOut() || !(await movePlan(plan))) return false;
  if (plans.length && !succeeded(await Api.getObjects())) return false;
  return !hasSignedOut() && find(appState()).length === 0;
}

/** The cities that a home has left: each goes once all its plans follow the sun of the present one. */
export const formerCities: AimKind<readonly RecordId[]> = {
  name: "former cities",

  /** The last one stays: what was to take its place may have gone. */
  async read() {
    if (!succeeded(await Api.getObjects())) return undefined;
    return getFormerCities(appState());
  },

  async write(_, former) {
    for (const city of former) {
      if (!(await movePlans((state) => getPlansOf(state, city)))) return "refused";
      const answer = answerOf(await Api.deleteObject(city));
      if (answer !== "done") return answer;
      appStore().dispatch(objectDelete(city));
    }
    return "done";
  },

  wholeOf: () => [],
};

/**
 * Deletes the cities that the home has left. What can't be done now is done later, also after the app was closed, and
 * for a city that arrives late. Answers whether it is done.
 */
export async function leaveCities(): Promise<boolean> {
  // A cloud that can't be asked now is asked later.
  await lookAfter(formerCities, THE_HOME);
  return pursueAim(formerCities, THE_HOME, () => [], { isQuiet: true });
}

/** Has the plans whose city exists no more follow the sun of the present one. Answers whether none is left. */
export const moveLostPlans = () => movePlans(getLostPlans);
