import { useRef, useState } from "react";
import { useGateOrders } from "@/capabilities/boards/pages";

const STOPPED = 1;
/** What each place of a slide has the motor do. */
const orderOf = ["close_full", "stop", "open_full"] as const;

export type Drive = "MOTOR_1_DRIVE" | "MOTOR_2_DRIVE";

/** Drives each leaf as its slide says. */
export function useLeafSlides() {
  /** Stands for what the user did last, also where that was the same once more: what came before it is outdated. */
  const wish = useRef<object>(undefined);
  const [isStopped, setStopped] = useState(true);
  /** The slides of a new visit begin in their middle. */
  const [visit, setVisit] = useState(0);
  const begin = () => {
    const mine = {};
    wish.current = mine;
    setStopped(false);
    return () => wish.current === mine;
  };
  const rest = () => {
    wish.current = undefined;
    setStopped(true);
    setVisit((count) => count + 1);
  };
  const orders = useGateOrders(rest);

  const slide = async (stop: number, drive: Drive) => {
    const isWanted = begin();
    const isTaken = await orders.stop(drive);
    // Who has let the slide go again wants something else: above all, a gate that stands still.
    if (!isWanted()) return;
    const isMoving = stop !== STOPPED && isTaken && (await orders.move(drive, orderOf[stop] ?? "stop"));
    if (!isMoving && isWanted()) setStopped(true);
  };

  /** Gives what is found out meanwhile, once the board has stopped the gate; nothing where the user stays. */
  const stopFor = async <T>(meanwhile: Promise<T>): Promise<T | undefined> => {
    const isWanted = begin();
    const [isStill, found] = await Promise.all([orders.stop(), meanwhile]);
    if (!isWanted()) return undefined;
    rest();
    return isStill ? found : undefined;
  };

  const halt = () => {
    orders.stop();
    rest();
  };
  return { orders, isStopped, visit, slide, stopFor, halt };
}
