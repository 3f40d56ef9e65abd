import { watchSignOut } from "@/cloud/session/signOuts";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { endLater, inTurn } from "./inTurn";
import { removeLateTasks, subjectOf } from "./lateTasks";
import { repairProgramme } from "./programmes/replaceProgramme";
import { repairSwitch } from "./programmes/switchProgramme";
import { dropRepair, getRepairs, type Repair } from "./repairs";
import { repairTask } from "./tasks/saveTask";

function mend(repair: Repair): Promise<boolean> {
  if (repair.kind === "late") return removeLateTasks(repair);
  if (repair.kind === "task") return repairTask(repair);
  return repair.kind === "programme" ? repairProgramme(repair) : repairSwitch(repair);
}

/** Makes schedules whole that the account was changing when the app was closed. The home must be known. */
export async function takeUpRepairs(accountId: number) {
  const hasSignedOut = watchSignOut();
  const repairs = (await getRepairs(accountId)) ?? {};
  for (const [entry, found] of Object.entries(repairs)) {
    const subject = found.kind === "late" ? subjectOf(found) : entry;
    const end = async () => {
      // The user may have saved since, or an earlier try have come a part of the way.
      const repair = (await getRepairs(accountId))?.[entry];
      const isDone = !repair || !getObjectById(appState(), repair.objectId) || (await mend(repair));
      if (isDone && !hasSignedOut()) await dropRepair(entry);
      return isDone;
    };
    inTurn(subject, async () => {
      if (!hasSignedOut() && !(await end())) endLater(subject, end);
    });
  }
}
