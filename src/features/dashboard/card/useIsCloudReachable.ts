import { useAppSelector } from "@/store/hooks";

/** Whether commands can leave the phone and states can reach it. */
export function useIsCloudReachable(): boolean {
  return useAppSelector(({ network }) => network.isConnected === true && !network.serverIsDown);
}
