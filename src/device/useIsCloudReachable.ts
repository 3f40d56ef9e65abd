import { useAppSelector } from "@/store/hooks";

/**
 * Whether commands can leave the phone. They can while only the event channel is down: the cloud is out of reach once it
 * has left a load without an answer, too.
 */
export function useIsCloudReachable(): boolean {
  return useAppSelector(
    ({ network, app }) => network.isConnected === true && !(network.serverIsDown && app.refreshNeeded),
  );
}
