import { useRef } from "react";
import type { WifiNetwork } from "../link/boardTypes";
import { useBleWizard } from "../wizard/BleWizardContext";
import { askAgain } from "./askAgain";

/** `undefined` if the board is lost. */
type Networks = WifiNetwork[] | undefined;

/** Returns a function that finds the board's networks. Its calls share one scan, unless that found no network. */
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
