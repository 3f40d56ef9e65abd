import { useBleWizard, useBoardCreation } from "@/capabilities/boards/pages";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import type { NewGate } from "../../routes";

/** Gives a gate's board its record on the account, and then opens the step that works on it. */
export function useGateCreation(next: RouteTaking<NewGate> | undefined) {
  const { navigation, goTo } = useStep();
  const { disconnectWifi } = useBleWizard();
  return useBoardCreation({
    onCreated(itemId) {
      // The board may know a Wi-Fi from elsewhere. Not before: a gate of another account stays on its owner's.
      disconnectWifi().catch(() => undefined);
      if (next && navigation.isFocused()) goTo<NewGate>(next, { itemId });
    },
  });
}
