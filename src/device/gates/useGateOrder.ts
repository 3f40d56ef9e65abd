import { useEffect, useRef, useState } from "react";
import { pause } from "@/timing";
import { type GateOrder, isObeying } from "./gateStates";

interface Given {
  end: (isObeyed: boolean) => void;
}

/** What each stop of the slide orders, left to right. */
const stopOrders: readonly GateOrder[] = ["HALF-OPEN", "CLOSE", "OPEN"];

const GLANCE = 1000;

/**
 * What the gate was told last, until it obeys: the state that it reports in the first moment may still be the one
 * before. `give` takes a stop of the slide and answers whether the gate obeyed; `giveUp` is for whoever stops it.
 */
export function useGateOrder(status: string | undefined, send: (action: GateOrder) => Promise<boolean>) {
  const [order, setOrder] = useState<GateOrder>();
  const given = useRef<Given>(undefined);
  useEffect(() => {
    if (order && isObeying(order, status)) given.current?.end(true);
  }, [order, status]);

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
      const own = { end };
      given.current = own;
      setOrder(action);
      send(action).then(async (isObeyed) => {
        // Who looks at it sees it begin, also when it is stopped again at once.
        if (isObeyed) await pause(GLANCE);
        end(isObeyed);
      });
    });
  return { order, give, giveUp };
}
