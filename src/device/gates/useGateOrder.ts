import { useEffect, useRef, useState } from "react";
import { pause } from "@/timing";
import { type GateOrder, isObeying } from "./driveGate";

interface Given {
  action: GateOrder;
  end: (isObeyed: boolean) => void;
}

/** What each stop of the slide orders, left to right. */
const stopOrders: readonly GateOrder[] = ["HALF-OPEN", "CLOSE", "OPEN"];

/** A gate that hasn't stirred by now won't. */
const REACTION = 10_000;

/**
 * What the gate was told last, until it obeys: the state that it reports in the first moment may still be the one
 * before. `give` takes a stop of the slide and answers whether the gate obeyed; `giveUp` is for whoever stops it.
 */
export function useGateOrder(status: string | undefined, send: (action: GateOrder) => Promise<boolean>) {
  const [order, setOrder] = useState<GateOrder>();
  const given = useRef<Given>(undefined);
  const newestStatus = useRef(status);
  useEffect(() => {
    newestStatus.current = status;
    if (given.current && isObeying(given.current.action, status)) given.current.end(true);
  }, [status]);

  const giveUp = () => given.current?.end(false);
  const give = (stop: number) =>
    new Promise<boolean>((resolve) => {
      const action = stopOrders[stop];
      if (!action) return resolve(false);
      giveUp();
      const end = (isObeyed: boolean) => {
        resolve(isObeyed);
        if (given.current !== own) return;
        given.current = undefined;
        setOrder(undefined);
      };
      const own = { action, end };
      given.current = own;
      setOrder(action);
      send(action).then(async (isTaken) => {
        const isThere = isObeying(action, newestStatus.current);
        if (isTaken && !isThere) await pause(REACTION);
        end(isTaken && isThere);
      });
    });
  return { order, give, giveUp };
}
