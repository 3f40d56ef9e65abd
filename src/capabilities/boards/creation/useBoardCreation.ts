import { useCreationStage } from "@/device/creation/useCreation";
import type { RecordId } from "@/records/types";
import type { RecordForm } from "../record/createOnServer";
import { useBleWizard } from "../wizard/BleWizardContext";

interface CreationOptions {
  /** Where the board isn't a gate motor's. */
  form?: RecordForm;
  onCreated?: (itemId: RecordId) => void;
}

/** Gives the board its record on the account, on which the later steps of the wizard work. */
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
