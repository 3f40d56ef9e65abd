import { Api } from "@/cloud/Api";
import { awaitReport } from "@/cloud/commands/awaitReport";
import { SIGN_OF_LIFE } from "@/cloud/commands/readWhileDeaf";
import { shownBy } from "@/cloud/commands/recipients";
import { executeAtOnce, type IsSign } from "@/cloud/commands/sendOnce";
import { tellCommandFailure } from "@/cloud/commands/tellCommandFailure";
import { REQUEST_TIMEOUT } from "@/cloud/http";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { tellUnlessTaken } from "../commands/impulseOf";

interface Pulse {
  /** Whether the cloud took it. If not, the user has been told. */
  taken: Promise<boolean>;
  /** Resolves when the next press counts as another pulse. */
  over: Promise<void>;
}

/** A second press within this time is always part of a double press. */
const SHORTEST = 500;
/** No press is ignored for longer, because a second pulse is the only way to stop the gate. */
const LONGEST = 2000;

const underWay = new Map<string, Pulse>();

/**
 * Presses the button of a gate that knows no other order. Many gates stop or turn back at a second pulse, so a double
 * press counts once. `isSign` recognises the report by which the device says that it obeys.
 */
export function pulseGate(id: RecordId, action: string, isSign?: IsSign): Pulse {
  const button = `${id} ${action}`;
  const earlier = underWay.get(button);
  if (earlier) return earlier;
  const { heard, stop } = awaitReport(shownBy(id), isSign ?? (() => false));
  const taken = executeAtOnce(id, action, undefined, isSign)
    .catch(() => false as const)
    .then((result) => tellUnlessTaken(id, result));
  const over = Promise.all([pause(SHORTEST), Promise.race([taken, heard, pause(LONGEST)])]).then(() => {
    stop();
    underWay.delete(button);
  });
  const pulse = { taken, over };
  underWay.set(button, pulse);
  return pulse;
}

/**
 * Tells the user if the module has no power. The cloud takes the impulse all the same, and a user far away would
 * believe that the gate opens.
 */
async function tellIfSilent(id: RecordId) {
  await pause(SIGN_OF_LIFE);
  const module = await Api.readRecord(shownBy(id), REQUEST_TIMEOUT);
  if (module?.connected === false) tellCommandFailure(id);
}

/**
 * As `pulseGate`, for a gate that is switched by a module beside it. The module may have no power. Resolves when the
 * next press counts as another pulse.
 */
export function pulseModule(id: RecordId, action: string, isSign: IsSign): Promise<void> {
  const { taken, over } = pulseGate(id, action, isSign);
  taken.then((isTaken) => (isTaken ? tellIfSilent(id) : undefined));
  return over;
}

/**
 * Recognises the report by which a gate shows that it obeys its next impulse. Until then it may repeat its state, or tell
 * for the first time that it is closed.
 */
export function signOfMotion(id: RecordId): IsSign {
  const before = getObjectById(appState(), id)?.statusDictionary.status;
  const states = ["closed", String(before).toLowerCase()];
  return (name, value) => name === "status" && !states.includes(value.toLowerCase());
}

/** Opens a gate that reports its state. Resolves to whether the cloud took the order. */
export const openByPulse = (id: RecordId) => pulseGate(id, "OPEN", signOfMotion(id)).taken;
