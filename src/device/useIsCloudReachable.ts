import { useAppSelector } from "@/store/hooks";

/**
 * Whether commands can leave the phone. While only the event channel is down they do: nothing is veiled before the
 * cloud has left a load without an answer, too.
 */
export function useIsCloudReachable(): boolean {
  return useAppSelector(
    ({ network, app }) => network.isConnected === true && !(network.serverIsDown && app.refreshNeeded),
  );
}
