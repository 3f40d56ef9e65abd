import { useRef, useState } from "react";
import { Api } from "@/cloud/Api";
import { codeOf, succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectsByNames } from "@/store/selectors";

export type CreationStep = "waiting" | "submiting" | "success" | "error" | "nameTaken" | "withoutMembers";

/** Creates a group and fills it. Another try goes on where the last one failed. */
export function useGroupCreation(groupName: string) {
  const [step, setStep] = useState<CreationStep>("waiting");
  const createdId = useRef<RecordId>(undefined);
  /** The cloud didn't answer the last try: it may have the group all the same. */
  const isUncertain = useRef(false);

  const createGroup = async (): Promise<CreationStep | undefined> => {
    const result = await Api.createAGroup(groupName);
    if (result && result.id !== undefined) {
      createdId.current = result.id;
      return undefined;
    }
    const isTaken = result && result.errMsg === "object_exists";
    if (!isTaken || !isUncertain.current) {
      isUncertain.current ||= codeOf(result) === -1;
      return isTaken ? "nameTaken" : "error";
    }
    await Api.getObjects();
    createdId.current = getObjectsByNames(appState())[groupName];
    return undefined;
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
    const isFilled = succeeded(await Api.modifyAGroup(id, `[${members.join(",")}]`));
    setStep(isFilled ? "success" : "withoutMembers");
    return isFilled ? id : undefined;
  };

  return { step, submit };
}
