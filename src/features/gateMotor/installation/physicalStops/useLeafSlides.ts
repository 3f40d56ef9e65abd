import { useRef, useState } from "react";
import { useGateOrders } from "@/capabilities/boards/pages";

const STOPPED = 1;
/** The order to the motor for each place of the slide. */
const orderOf = ["close_full", "stop", "open_full"] as const;

export type Drive = "MOTOR_1_DRIVE" | "MOTOR_2_DRIVE";

/** Lets the user drive each leaf by a slide. */
export function useLeafSlides() {
  /** Identifies the user's newest wish. Each wish gets a new object, even if it repeats the one before. */
  const wish = useRef<object>(undefined);
  const [isStopped, setStopped] = useState(true);
  /** Part of each slide's `key`: a new number puts the slides back in their middle. */
  const [slideKey, setSlideKey] = useState(0);
  const begin = () => {
    const mine = {};
    wish.current = mine;
    setStopped(false);
    return () => wish.current === mine;
  };
  const rest = () => {
    wish.current = undefined;
    setStopped(true);
    setSlideKey((count) => count + 1);
  };
  const orders = useGateOrders(rest);

  const slide = async (position: number, drive: Drive) => {
    const isWanted = begin();
    const isTaken = await orders.stop(drive);
    // While the gate was being stopped, the user may have moved the slide again.
    if (!isWanted()) return;
    const isMoving =
      position !== STOPPED && isTaken && (await orders.move(drive, orderOf[position] ?? "stop"));
    if (!isMoving && isWanted()) setStopped(true);
  };

  /**
   * Stops the gate, and resolves to the result of `meanwhile`, or to `undefined` if the board hasn't taken the stop or
   * the user has moved the slide again.
   */
  const stopDuring = async <T>(meanwhile: Promise<T>): Promise<T | undefined> => {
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
  return { orders, isStopped, slideKey, slide, stopDuring, halt };
}
