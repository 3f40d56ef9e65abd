import { useState } from "react";
import { useBleWizard } from "@/capabilities/boards/pages";
import { type ServiceResult, succeeded } from "@/cloud/results";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import type { NewGate } from "../../routes";

type Stage =
  | "idle"
  | "request"
  | "created"
  | "object_exists"
  | "object_exists_elsewhere"
  /** The board itself doesn't answer. */
  | "silent"
  | "failed";

function stageOf(result: ServiceResult | undefined): Stage {
  const refusal = result ? result.errMsg : undefined;
  if (refusal === "board_not_read") return "silent";
  return refusal === "object_exists" || refusal === "object_exists_elsewhere" ? refusal : "failed";
}

/** Gives the board its record on the account, and then opens the step that works on it. */
export function useBoardCreation(next: RouteTaking<NewGate> | undefined) {
  const { navigation, goTo } = useStep();
  const { connectDevice, disconnectWifi, doCreateOnServer, setResumeItemId } = useBleWizard();
  const [stage, setStage] = useState<Stage>("idle");

  const create = async () => {
    setStage("request");
    if (!(await connectDevice(undefined, true))) {
      setStage("silent");
      return;
    }
    // The board may know a Wi-Fi from elsewhere. One that knows none has nothing to forget.
    disconnectWifi().catch(() => undefined);
    const result = await doCreateOnServer().catch(() => undefined);
    const itemId = result && succeeded(result) ? result.id : undefined;
    setResumeItemId(itemId ?? null);
    setStage(itemId === undefined ? stageOf(result) : "created");
    if (itemId !== undefined && next && navigation.isFocused()) goTo<NewGate>(next, { itemId });
  };
  return { stage, create, startOver: () => setStage("idle") };
}

export type BoardCreation = ReturnType<typeof useBoardCreation>;
