import { pursueAim } from "@/cloud/aims/pursueAim";
import { tellCommandFailure } from "@/cloud/commands/pursue";
import type { RecordId } from "@/records/types";
import { heaterSetIsActivated } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { tasksOfWeek } from "./heaterTasks";
import type { ReadonlyHeatingWeek } from "./heatingWeek";
import { programmeAim } from "./programmeAim";

/** What the server was asked for before it took a wish may still arrive for so long. */
const READING_TIME = 2000;

const lastWishes = new Map<RecordId, symbol>();

/**
 * Switches a device's programme on or off. It shows at once, the last wish wins, and a refusal leads back to what the
 * tasks say, with a message. A device that has no programme yet gets the first one, if one is given. Answers whether the
 * programme is as wished, and no later wish has overtaken this one.
 */
export async function switchProgramme(
  objectId: RecordId,
  isActivated: boolean,
  first: ReadonlyHeatingWeek = [],
): Promise<boolean> {
  const wish = Symbol();
  const isWanted = () => lastWishes.get(objectId) === wish;
  const show = (wished?: boolean) => appStore().dispatch(heaterSetIsActivated(objectId, wished));
  lastWishes.set(objectId, wish);
  show(isActivated);

  const isTaken = await pursueAim(programmeAim, objectId, ({ tasks, isOverruled }) => {
    if (!isWanted() || (isActivated && isOverruled)) return undefined;
    return { tasks: tasks.length ? tasks.map((task) => ({ ...task, isActivated })) : tasksOfWeek(first) };
  });
  if (!isWanted()) return false;
  if (isTaken) setTimeout(() => isWanted() && show(), READING_TIME);
  else {
    show();
    tellCommandFailure(objectId);
  }
  return isTaken;
}
