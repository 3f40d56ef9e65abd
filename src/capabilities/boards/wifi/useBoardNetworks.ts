import { useRef } from "react";
import type { WifiNetwork } from "../link/boardTypes";
import { useBleWizard } from "../wizard/BleWizardContext";
import { askAgain } from "./askAgain";

/** Nothing where the board is lost. */
type Networks = WifiNetwork[] | undefined;

/** The networks that the board receives: found once, they are kept; until then each call shares or starts a scan. */
export function useBoardNetworks(): () => Promise<Networks> {
  const wizard = useBleWizard();
  const scanning = useRef<Promise<Networks>>(undefined);

  return () => {
    scanning.current ??= askAgain(wizard, wizard.getWifiNetworks).then((networks) => {
      if (!networks?.length) scanning.current = undefined;
      return networks;
    });
    return scanning.current;
  };
}
