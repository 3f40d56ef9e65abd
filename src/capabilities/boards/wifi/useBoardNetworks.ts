import { useRef } from "react";
import type { WifiNetwork } from "../link/boardTypes";
import { type BleWizard, useBleWizard } from "../wizard/BleWizardContext";

type Board = Pick<BleWizard, "connectDevice" | "disconnectDevice" | "getWifiNetworks">;
/** Nothing where the board is lost. */
type Networks = WifiNetwork[] | undefined;

/** A board that is lost meanwhile, and comes back, is asked once more. The page tells of one that stays silent. */
async function scan(board: Board, attempts = 2): Promise<Networks> {
  if (attempts === 0) await board.disconnectDevice();
  if (attempts === 0 || !(await board.connectDevice(undefined, true))) return undefined;
  return board.getWifiNetworks().catch(() => scan(board, attempts - 1));
}

/** The networks that the board receives: found once, they are kept; until then each call shares or starts a scan. */
export function useBoardNetworks(): () => Promise<Networks> {
  const wizard = useBleWizard();
  const scanning = useRef<Promise<Networks>>(undefined);

  return () => {
    scanning.current ??= scan(wizard).then((networks) => {
      if (!networks?.length) scanning.current = undefined;
      return networks;
    });
    return scanning.current;
  };
}
