import { deleteObject, findByName, runsAny } from "@/cloud/builders";
import { succeeded } from "@/cloud/results";
import { getTaskDescription } from "@/device/tasks/readTasks";
import { endLater } from "./inTurn";
import { deleteProgrammeTasks, findProgrammeTasks } from "./programmes/programmeTasks";
import { dropRepair, keepRepair, type LateTasks } from "./repairs";

/** How long the server may take to carry out what it never answered, in ms. */
const LONGEST_DELAY = 600_000;

/** Whose changes the removal has to wait for. */
export const subjectOf = ({ objectId, taskNames: [name = ""], scenarioId }: LateTasks) =>
  scenarioId === undefined ? objectId : name;

/** The ids of those that have been created by now; nothing when the server doesn't say. */
async function findLate({ objectId, taskNames, scenarioId }: LateTasks): Promise<number[] | undefined> {
  if (scenarioId === undefined) {
    const tasks = await findProgrammeTasks(objectId);
    return tasks?.filter(({ name }) => taskNames.includes(name)).map(({ id }) => id);
  }
  const { errCode, id, record } = await findByName(taskNames[0] ?? "");
  if (errCode !== 200) return undefined;
  if (id === undefined || !record) return [];
  // The server looks for some scenarios by their name, and finds none.
  const isLate = runsAny(record, [scenarioId]) || getTaskDescription(record)?.scenarioId === undefined;
  return isLate ? [id] : [];
}

/** Removes what has come too late; answers whether nothing can come any more. */
export async function removeLateTasks(tasks: LateTasks): Promise<boolean> {
  const late = await findLate(tasks);
  if (!late) return false;
  const isDeleted =
    tasks.scenarioId === undefined
      ? await deleteProgrammeTasks(late.map((id) => ({ id })))
      : late[0] === undefined || succeeded(await deleteObject(late[0]));
  // The tasks of a programme may come one by one.
  const isComplete = late.length === tasks.taskNames.length;
  return isDeleted && (isComplete || Math.abs(Date.now() - tasks.givenUpAt) > LONGEST_DELAY);
}

/** Looks after tasks that the server was asked for without an answer, and that the user was told have failed. */
export async function awaitLateTasks(given: Omit<LateTasks, "kind" | "givenUpAt">) {
  const tasks: LateTasks = { ...given, kind: "late", givenUpAt: Date.now() };
  const entry = `late ${tasks.taskNames[0]}`;
  await keepRepair(entry, tasks);
  endLater(subjectOf(tasks), async () => {
    const isDone = await removeLateTasks(tasks);
    if (isDone) await dropRepair(entry);
    return isDone;
  });
}
