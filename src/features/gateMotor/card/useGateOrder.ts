import { useEffect, useRef, useState } from "react";
import { orAfter } from "@/timing";
import { type GateOrder, isObeying } from "./gateRules";

interface Given {
  action: GateOrder;
  obey: (isObeyed: boolean) => void;
}

/** A gate that hasn't stirred by now won't. */
const REACTION = 10_000;

/**
 * What the gate was told last, until it obeys: the state that it reports in the first moment may still be the one
 * before. `give` answers whether it obeyed.
 */
export function useGateOrder(status: string | undefined, send: (action: GateOrder) => Promise<boolean>) {
  const [order, setOrder] = useState<GateOrder>();
  const given = useRef<Given>(undefined);
  useEffect(() => {
    if (given.current && isObeying(given.current.action, status)) given.current.obey(true);
  }, [status]);

  const give = async (action: GateOrder): Promise<boolean> => {
    given.current?.obey(true);
    const obeyed = new Promise<boolean>((obey) => {
      given.current = { action, obey };
    });
    const own = given.current;
    if (isObeying(action, status)) own?.obey(true);
    setOrder(action);
    const isTaken = await send(action);
    const isObeyed = isTaken && (await orAfter(REACTION, obeyed, false));
    if (given.current === own) {
      given.current = undefined;
      setOrder(undefined);
    }
    return isObeyed;
  };
  return { order, give };
}
