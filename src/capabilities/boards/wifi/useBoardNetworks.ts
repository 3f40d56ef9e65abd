import { useCallback, useRef } from "react";
import type { WifiNetwork } from "../link/boardTypes";
import { type BleWizard, useBleWizard } from "../wizard/BleWizardContext";

async function scan({ read, getWifiNetworks }: BleWizard): Promise<WifiNetwork[]> {
  await read("BOARD_ID");
  // An answer that can't be read shows no network either.
  return getWifiNetworks().catch(() => []);
}

/** The networks that the board receives: found once, they are kept; until then each call shares or starts a scan. */
export function useBoardNetworks(): () => Promise<WifiNetwork[]> {
  const wizard = useBleWizard();
  const latest = useRef(wizard);
  latest.current = wizard;
  const scanning = useRef<Promise<WifiNetwork[]>>(undefined);

  return useCallback(() => {
    scanning.current ??= scan(latest.current).then((networks) => {
      if (networks.length === 0) scanning.current = undefined;
      return networks;
    });
    return scanning.current;
  }, []);
}
