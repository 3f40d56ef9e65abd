import { useCreationStage } from "@/device/creation/useCreation";
import type { RecordId } from "@/records/types";
import type { RecordForm } from "../record/createOnServer";
import { useBleWizard } from "../wizard/BleWizardContext";

interface CreationOptions {
  /** Needed where the board doesn't drive a gate. */
  form?: RecordForm;
  onCreated?: (itemId: RecordId) => void;
}

/** Creates the board's record on the account. The later steps of the wizard work on that record. */
export function useBoardCreation({ form, onCreated }: CreationOptions = {}) {
  const { doCreateOnServer, setResumeItemId } = useBleWizard();
  return useCreationStage(
    () => {
      // The steps that follow are about this board, not about one that was paired before.
      setResumeItemId(null);
      return doCreateOnServer(form);
    },
    (itemId) => {
      setResumeItemId(itemId);
      onCreated?.(itemId);
    },
  );
}

export type BoardCreation = Pick<ReturnType<typeof useBoardCreation>, "stage" | "create" | "startOver">;
