import { useAppSelector } from "@/store/hooks";

/**
 * Whether commands can reach the cloud. They still can when only the event channel is down: the cloud counts as out of
 * reach once a load of the home has failed, too.
 */
export function useIsCloudReachable(): boolean {
  return useAppSelector(
    ({ network, app }) => network.isConnected === true && !(network.serverIsDown && app.refreshNeeded),
  );
}
