import { useRef, useState } from "react";
import { type Answer, type Creation, createOnce } from "@/cloud/commands/createOnce";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { useIsOpen } from "@/shell/useIsOpen";
import { useIsGone, useLeaveWhenGone } from "../page/LeaveWhenGone";

/** Why no record was created: the cloud's reasons, and "board_not_read" for a board that stays silent. */
const refusals = ["object_exists", "object_exists_elsewhere", "board_not_read"] as const;

export type CreationStage = "idle" | "request" | "created" | "failed" | (typeof refusals)[number];

function stageOf(answer: Answer | false): CreationStage {
  if (succeeded(answer)) return "created";
  return refusals.find((refusal) => answer && answer.errMsg === refusal) ?? "failed";
}

/**
 * The stage of a creation, for the page that shows it. A double press creates once, and a late answer doesn't change a
 * page that the user has left.
 */
export function useCreationStage(run: () => Promise<Answer | false>, onCreated?: (id: RecordId) => unknown) {
  const [state, setState] = useState<{ stage: CreationStage; id?: RecordId }>({ stage: "idle" });
  const isRunning = useRef(false);
  const isOpen = useIsOpen();

  const create = async (): Promise<CreationStage | undefined> => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setState({ ...state, stage: "request" });
    const answer = await run().catch((): false => false);
    isRunning.current = false;
    if (!isOpen()) return undefined;
    const stage = stageOf(answer);
    const id = answer ? answer.id : undefined;
    setState({ stage, id });
    if (stage === "created" && id !== undefined) onCreated?.(id);
    return stage;
  };
  return {
    ...state,
    /** Resolves to how the creation ended, or to `undefined` if the user has left the page or pressed twice. */
    create,
    /** Lets the user try again, with another name for instance. */
    startOver: () => setState({ ...state, stage: "idle" }),
  };
}

/**
 * Creates the record of a wizard's step. Each further `create` goes on where the last one stopped: "failed" with an id
 * means that the record exists, but isn't complete. When another phone deletes a complete record, the wizard closes.
 * After the deletion of an incomplete one, `create` makes a new record.
 */
export function useCreation(describe: () => Creation, onCreated?: (id: RecordId) => unknown) {
  const creation = useCreationStage(() => createOnce(describe()), onCreated);
  const { stage, id } = creation;
  const isDone = stage === "created";
  useLeaveWhenGone(isDone ? id : undefined, { isStep: true });
  const isGone = useIsGone(isDone ? undefined : id);
  return { ...creation, id: isGone ? undefined : id };
}
