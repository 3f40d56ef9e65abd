import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId, StatusDictionary, StoredObject } from "@/records/types";
import { updateParameter, updateStatus } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { addStatus, getObject, updateParametersOnServer } from "../builders";
import { COMMAND_TIMEOUT } from "../http";
import { refreshObjectAfterExecute } from "../loading/loadingQueue";
import { isAnswerLost, type ServiceResult, succeeded } from "../results";
import { pursueAim } from "./pursueAim";
import type { AimAnswer, AimKind } from "./types";

type Values = Readonly<Record<string, unknown>>;

const pick = (values: Values, names: readonly string[]) =>
  Object.fromEntries(names.flatMap((name) => (values[name] === undefined ? [] : [[name, values[name]]])));

/** What the answer to a single request says. */
export function answerOf(result: ServiceResult): AimAnswer {
  if (succeeded(result)) return "done";
  return isAnswerLost(result) ? "unanswered" : "refused";
}

/** A device's record as the cloud has it by now, and the store from then on. */
export async function readHeld(id: RecordId): Promise<StoredObject | undefined> {
  const result = await getObject(id, COMMAND_TIMEOUT);
  if (!succeeded(result)) return undefined;
  refreshObjectAfterExecute(id, result.res?.data?.resource, appStore());
  return getObjectById(appState(), id);
}

/** Saves a part of a device's own record. `want` changes what the cloud has by then. */
export const changeRecord = <State>(
  kind: AimKind<State>,
  device: RecordId,
  want: (held: State) => State | undefined,
) => pursueAim(kind, { subject: `${kind.name} ${device}`, device, want });

/** Parameters that the cloud takes by one request. Numbers and lists may come back as texts. */
export const parameterKind = (
  name: string,
  names: readonly string[] = [name],
  send: (
    id: RecordId,
    parameters: Record<string, unknown>,
  ) => Promise<ServiceResult> = updateParametersOnServer,
): AimKind<Values> => ({
  name,
  async read({ device }) {
    const record = await readHeld(device);
    return record && pick(parametersArrayToObject(record.parameters), names);
  },
  async write({ device, wanted }) {
    const parameters = pick(wanted, names);
    const answer = answerOf(await send(device, parameters));
    if (answer === "done") {
      for (const [parameter, value] of Object.entries(parameters))
        appStore().dispatch(updateParameter(device, parameter, value));
    }
    return answer;
  },
  // What a record lacked can't be taken out of it again.
  isSame: (held, state) =>
    names.every(
      (parameter) => state[parameter] === undefined || String(held[parameter]) === String(state[parameter]),
    ),
});

/** Texts that the app keeps beside a device's own statuses. One that is missing is as good as an empty one. */
export const statusKind = (name: string, names: readonly string[]): AimKind<StatusDictionary> => ({
  name,
  async read({ device }) {
    const record = await readHeld(device);
    return (
      record && Object.fromEntries(names.map((status) => [status, record.statusDictionary[status] ?? ""]))
    );
  },
  async write({ device, wanted }, held) {
    for (const [status, text] of Object.entries(wanted)) {
      if (held[status] === text) continue;
      const answer = answerOf(await addStatus(device, status, text, COMMAND_TIMEOUT));
      if (answer !== "done") return answer;
      appStore().dispatch(updateStatus(device, status, text));
    }
    return "done";
  },
});
