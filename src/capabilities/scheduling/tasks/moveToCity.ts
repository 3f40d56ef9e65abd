import { Api } from "@/cloud/Api";
import { pursueAim } from "@/cloud/aims/pursueAim";
import { succeeded } from "@/cloud/results";
import { watchSignOut } from "@/cloud/session/signOuts";
import { deviceOfTask } from "@/records/taskDescription";
import type { RecordId, StoredObject } from "@/records/types";
import { objectDelete } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getCity } from "@/store/selectors";
import { inTurn } from "@/timing";
import { getFormerCities, getPlansElsewhere } from "../city";
import { type PlannedTask, taskAim } from "./taskAim";

function movePlan({ name }: StoredObject): Promise<boolean> {
  const move = (task: PlannedTask): PlannedTask | undefined => {
    const city = getCity(appState())?.id;
    // What is half is being saved, perhaps by another phone.
    const isWhole = task.event !== undefined && task.script !== undefined;
    return isWhole && String(task.weatherId) !== String(city) ? { ...task, weatherId: city } : undefined;
  };
  return pursueAim(taskAim, Number(deviceOfTask(name)), move, { subject: name, isQuiet: true });
}

async function removeCity(id: RecordId) {
  if (succeeded(await Api.deleteObject(id))) appStore().dispatch(objectDelete(id));
}

/**
 * A home has one city, the one that was chosen last: the plans that follow the sun move there, and the former cities go
 * once they have none left. Answers whether all of it is done. Any phone may take it up again, at any time.
 */
export const moveToCity = () =>
  inTurn("city", async (): Promise<boolean> => {
    const hasSignedOut = watchSignOut();
    // Other phones plan and move, too.
    const readHome = async () => (await Api.getObjects()).errCode === 200 && !hasSignedOut();

    if (!(await readHome())) return false;
    const plans = getPlansElsewhere(appState());
    // What has failed may be half by now, and still belong to the former city.
    for (const plan of plans) if (hasSignedOut() || !(await movePlan(plan))) return false;
    if (plans.length && !(await readHome())) return false;
    if (getPlansElsewhere(appState()).length) return false;
    for (const city of getFormerCities(appState())) if (!hasSignedOut()) await removeCity(city);
    return !hasSignedOut() && getFormerCities(appState()).length === 0;
  });
