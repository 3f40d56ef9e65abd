import { useRef, useState } from "react";
import { Api } from "@/cloud/Api";
import { createOnce, repeatLost } from "@/cloud/commands/createOnce";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { getObjectById, getObjectsByNames } from "@/store/selectors";

export type CreationStep = "waiting" | "submiting" | "success" | "error" | "nameTaken" | "withoutMembers";

/** Creates a group and fills it. Another try goes on where the last one failed. */
export function useGroupCreation(groupName: string) {
  const [step, setStep] = useState<CreationStep>("waiting");
  const createdId = useRef<RecordId>(undefined);

  const createGroup = async (): Promise<CreationStep | undefined> => {
    const result = await createOnce(
      `group ${groupName}`,
      () => Api.createAGroup(groupName),
      (state) => getObjectById(state, getObjectsByNames(state)[groupName]),
    );
    createdId.current = result ? result.id : undefined;
    if (createdId.current !== undefined) return undefined;
    return result && result.errMsg === "object_exists" ? "nameTaken" : "error";
  };

  /** Answers the group's id once it has its members. */
  const submit = async (members: readonly RecordId[]): Promise<RecordId | undefined> => {
    setStep("submiting");
    createdId.current = await Api.unlessDeleted(createdId.current);
    const failure = createdId.current === undefined ? await createGroup() : undefined;
    const id = createdId.current;
    if (failure || id === undefined) {
      setStep(failure ?? "error");
      return undefined;
    }
    const isFilled = succeeded(await repeatLost(() => Api.modifyAGroup(id, `[${members.join(",")}]`)));
    setStep(isFilled ? "success" : "withoutMembers");
    return isFilled ? id : undefined;
  };

  return { step, submit };
}
