import { useRef } from "react";
import { reportLearnt } from "@/capabilities/boards";
import { useBleWizard, useBoardCreation } from "@/capabilities/boards/pages";
import { Api } from "@/cloud/Api";
import type { RecordId } from "@/records/types";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { CreationPage } from "./CreationPage";

type Work = (itemId: RecordId) => unknown;

/**
 * The record of a gate that has learnt its way, long after it was created: where another phone has deleted it
 * meanwhile, the board gets a new one first.
 */
export function useGateRecord() {
  const { resumeItemId } = useBleWizard();
  const leaveWizard = useLeaveWizard();
  const waiting = useRef<Work>(undefined);
  const creation = useBoardCreation({
    onCreated(itemId) {
      reportLearnt(itemId);
      waiting.current?.(itemId);
    },
  });

  const withRecord = async (work: Work) => {
    const itemId = await Api.unlessDeleted(resumeItemId);
    if (itemId !== undefined) return work(itemId);
    waiting.current = work;
    return creation.create();
  };
  const leave = () => leaveWizard();
  const isCreating = creation.stage !== "idle" && creation.stage !== "created";
  return {
    withRecord,
    /** Stands in place of the page while there is no record. */
    creationPage: isCreating && (
      <CreationPage creation={{ ...creation, startOver: leave }} onElsewhere={leave} />
    ),
  };
}
