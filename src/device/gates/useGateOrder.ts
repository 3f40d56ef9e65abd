import { useEffect, useRef, useState } from "react";
import { pause } from "@/timing";
import { type GateOrder, isObeying } from "./gateStates";

interface Given {
  end: (isObeyed: boolean) => void;
}

/** What each position of the slide orders, left to right. */
const slideOrders: readonly GateOrder[] = ["HALF-OPEN", "CLOSE", "OPEN"];

const GLANCE = 1000;

/**
 * `order` is the gate's last order until the gate obeys, because the gate may still report its old state at first.
 * `give` takes a position of the slide and resolves to whether the gate obeyed. `giveUp` ends the order when the gate
 * is stopped.
 */
export function useGateOrder(status: string | undefined, send: (action: GateOrder) => Promise<boolean>) {
  const [order, setOrder] = useState<GateOrder>();
  const given = useRef<Given>(undefined);
  useEffect(() => {
    if (order && isObeying(order, status)) given.current?.end(true);
  }, [order, status]);

  const giveUp = () => given.current?.end(false);
  const give = (position: number) =>
    new Promise<boolean>((resolve) => {
      const action = slideOrders[position];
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
        // The order shows for a moment even if the gate is stopped again at once.
        if (isObeyed) await pause(GLANCE);
        end(isObeyed);
      });
    });
  return { order, give, giveUp };
}
