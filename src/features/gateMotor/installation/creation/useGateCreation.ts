import { lacksWifi } from "@/capabilities/boards";
import { useBleWizard, useBoardCreation } from "@/capabilities/boards/pages";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useInFront } from "@/shell/navigation/useInFront";
import { useStep } from "@/shell/navigation/useStep";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import type { NewGate } from "../../routes";

/** Creates the record of a gate's board on the account, and then opens the step that works on it. */
export function useGateCreation(next: RouteTaking<NewGate> | undefined) {
  const { goTo } = useStep();
  const inFront = useInFront();
  const { disconnectWifi } = useBleWizard();
  return useBoardCreation({
    async onCreated(itemId) {
      // A board that isn't online forgets the Wi-Fi of an earlier place, but not before it has its record here: it may
      // turn out to belong to another account, whose gate has to stay online.
      const { connected, statusDictionary } = getObjectById(appState(), itemId) ?? {};
      if (!connected || lacksWifi(statusDictionary)) disconnectWifi().catch(() => undefined);
      await inFront();
      if (next) goTo<NewGate>(next, { itemId });
    },
  });
}
