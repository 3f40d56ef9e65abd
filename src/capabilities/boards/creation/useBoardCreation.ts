import { useState } from "react";
import { type ServiceResult, succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { useIsOpen } from "@/shell/useIsOpen";
import type { RecordForm } from "../record/createOnServer";
import { useBleWizard } from "../wizard/BleWizardContext";

export type CreationStage =
  | "idle"
  | "request"
  | "created"
  | "object_exists"
  | "object_exists_elsewhere"
  /** The board itself doesn't answer. */
  | "silent"
  | "failed";

function stageOf(result: ServiceResult | undefined): CreationStage {
  const refusal = result ? result.errMsg : undefined;
  if (refusal === "board_not_read") return "silent";
  return refusal === "object_exists" || refusal === "object_exists_elsewhere" ? refusal : "failed";
}

interface CreationOptions {
  /** Where the board isn't a gate motor's. */
  form?: RecordForm;
  onCreated?: (itemId: RecordId) => void;
}

/** Gives the board its record on the account, on which the later steps of the wizard work. */
export function useBoardCreation({ form, onCreated }: CreationOptions = {}) {
  const { doCreateOnServer, setResumeItemId } = useBleWizard();
  const [stage, setStage] = useState<CreationStage>("idle");

  // Whoever goes back may pair another board, which the answer isn't about.
  const isOpen = useIsOpen();

  const create = async () => {
    setStage("request");
    const result = await doCreateOnServer(form).catch(() => undefined);
    if (!isOpen()) return;
    const itemId = result && succeeded(result) ? result.id : undefined;
    setResumeItemId(itemId ?? null);
    setStage(itemId === undefined ? stageOf(result) : "created");
    if (itemId !== undefined) onCreated?.(itemId);
  };
  return { stage, create, startOver: () => setStage("idle") };
}

export type BoardCreation = ReturnType<typeof useBoardCreation>;
