import { useRef, useState } from "react";
import { Api } from "@/cloud/Api";
import { createOnce, repeatLost } from "@/cloud/commands/createOnce";
import { succeeded } from "@/cloud/results";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { Parameter, RecordId } from "@/records/types";
import { getObjectByRealName } from "@/store/selectors";
import type { RootState } from "@/store/state";

type Stage = "naming" | "creating" | "created" | "nameTaken" | "failed";

/** The record of this name, if it is one that was created and never set up. */
function findUnfinished(state: RootState, name: string) {
  const found = getObjectByRealName(state, name);
  const isUnfinished =
    found?.typeName === "application" && !("probe" in parametersArrayToObject(found.parameters));
  return isUnfinished ? found : undefined;
}

/** Creates a thermostat and gives it its parameters. Another try does only what is missing. */
export function useThermostatCreation() {
  const [stage, setStage] = useState<Stage>("naming");
  const created = useRef<RecordId>(undefined);

  /** Answers why there is none, or nothing once there is one. */
  const createRecord = async (name: string): Promise<Stage | undefined> => {
    const result = await createOnce(
      `thermostat ${name}`,
      () => Api.createPemblyThermostatApplication({ name }),
      (state) => findUnfinished(state, name),
      // Another installation may have been broken off before that.
      true,
    );
    created.current = result ? result.id : undefined;
    if (created.current !== undefined) return undefined;
    return result && result.errMsg === "object_exists" ? "nameTaken" : "failed";
  };

  const create = async (name: string, parameters: Parameter[]): Promise<Stage> => {
    created.current = await Api.unlessDeleted(created.current);
    const failure = created.current === undefined ? await createRecord(name) : undefined;
    const id = created.current;
    const isDone =
      id !== undefined && succeeded(await repeatLost(() => Api.updateParametersOnServer(id, parameters)));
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
