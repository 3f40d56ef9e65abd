import { useRef, useState } from "react";
import { useGateOrders } from "@/capabilities/boards/pages";

const STOPPED = 1;
/** The order to the motor for each place of the slide. */
const orderOf = ["close_full", "stop", "open_full"] as const;

export type Drive = "MOTOR_1_DRIVE" | "MOTOR_2_DRIVE";

/** Drives each leaf as its slide says. */
export function useLeafSlides() {
  /** The user's newest wish, as an object of its own: it outdates all earlier ones, even the same wish. */
  const wish = useRef<object>(undefined);
  const [isStopped, setStopped] = useState(true);
  /** Counts visits. Each begins with the slides in their middle. */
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

  const slide = async (position: number, drive: Drive) => {
    const isWanted = begin();
    const isTaken = await orders.stop(drive);
    // Whoever has moved the slide again wants something else: above all, a gate that stands still.
    if (!isWanted()) return;
    const isMoving =
      position !== STOPPED && isTaken && (await orders.move(drive, orderOf[position] ?? "stop"));
    if (!isMoving && isWanted()) setStopped(true);
  };

  /**
   * Stops the gate, and resolves to the result of `meanwhile`, or to `undefined` if the board hasn't taken the stop or
   * the user has moved the slide again.
   */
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
