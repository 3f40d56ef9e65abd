import { useRef, useState } from "react";
import { Api } from "@/cloud/Api";
import { codeOf, succeeded } from "@/cloud/results";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { Parameter, RecordId } from "@/records/types";

type Stage = "naming" | "creating" | "created" | "nameTaken" | "failed";

/** The record of this name, if it is one that was created and never set up. */
async function findUnfinished(name: string): Promise<RecordId | undefined> {
  const result = await Api.getByName(name);
  const found = (succeeded(result) && result.res?.data?.resource?.objects) || [];
  const unfinished = found.find(
    ({ resource }) =>
      resource.typeName === "application" && !("probe" in parametersArrayToObject(resource.parameters)),
  );
  return unfinished && Number(unfinished.resource.id);
}

/** Creates a thermostat and gives it its parameters. Another try does only what is missing. */
export function useThermostatCreation() {
  const [stage, setStage] = useState<Stage>("naming");
  const created = useRef<RecordId>(undefined);
  /** The cloud didn't answer the last try: it may have the thermostat all the same. */
  const isUncertain = useRef(false);

  /** Answers why there is none, or nothing once there is one. */
  const createRecord = async (name: string): Promise<Stage | undefined> => {
    const result = await Api.createPemblyThermostatApplication({ name });
    const isTaken = result && "errMsg" in result && result.errMsg === "object_exists";
    if (succeeded(result) && "id" in result) created.current = result.id;
    else if (isTaken && isUncertain.current) created.current = await findUnfinished(name);
    isUncertain.current ||= codeOf(result) === -1 || codeOf(result) >= 500;
    if (created.current !== undefined) return undefined;
    return isTaken ? "nameTaken" : "failed";
  };

  const create = async (name: string, parameters: Parameter[]): Promise<Stage> => {
    created.current = await Api.unlessDeleted(created.current);
    const failure = created.current === undefined ? await createRecord(name) : undefined;
    const id = created.current;
    const isDone = id !== undefined && succeeded(await Api.updateParametersOnServer(id, parameters));
    return isDone ? "created" : (failure ?? "failed");
  };
  const addThermostat = async (name: string, parameters: Parameter[]) => {
    setStage("creating");
    // Read any earlier, the record would come without its parameters.
    const next = await Api.readingTogether(() => create(name, parameters));
    // What is shown next is read from the store.
    if (next === "created" && created.current !== undefined) {
      await Api.refreshOrAddObject(created.current);
    }
    setStage(next);
  };

  return {
    stage,
    addThermostat,
    createdId: created.current,
    /** For another name, as long as none was taken. */
    startOver: () => setStage("naming"),
  };
}
