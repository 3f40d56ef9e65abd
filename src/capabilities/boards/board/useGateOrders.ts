import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from "react";
import { appState } from "@/platform/appState";
import { useAppSelector } from "@/store/hooks";
import type { GateState } from "../motion/GateMotion";
import { GateIsLearning, type Movement } from "../motion/WizardGate";
import { useBleWizard } from "../wizard/BleWizardContext";

/** What stands in the way of the page's orders. */
export type GateTrouble = Exclude<GateState, "obeying"> | "learning" | "silent";

const never = () => () => undefined;

/** Whether the gate may be moving although it was told to stop; a page that asks has to say so. */
export function useGateState(): GateState {
  const { gate } = useBleWizard();
  const isFocused = useIsFocused();
  return useSyncExternalStore(isFocused ? gate.subscribe : never, gate.getState);
}

/**
 * The orders of one page to the gate. They last as long as the page is in front: whoever leaves it, on whatever way,
 * cancels what hasn't been sent and stops what moves. So does a ring, which covers the page, and the home button.
 */
export function useGateOrders(onInterrupted: () => void) {
  const { gate, connectDevice } = useBleWizard();
  const state = useGateState();
  const [failure, setFailure] = useState<"learning" | "silent">();
  /** The newest order; only that one may still be sent. */
  const order = useRef<object>(undefined);
  const latest = useRef(onInterrupted);
  latest.current = onInterrupted;

  const stop = useCallback(
    (movement?: Movement) => {
      order.current = undefined;
      return gate.stop(movement);
    },
    [gate],
  );
  const interrupt = useCallback(() => {
    if (order.current) latest.current();
    stop();
  }, [stop]);

  const isFocused = useIsFocused();
  const isRinging = useAppSelector(({ notificationPush }) => Boolean(notificationPush.vdp));
  const isInFront = useRef(false);
  useLayoutEffect(() => {
    if (!isFocused || isRinging) return;
    isInFront.current = true;
    const stopListening = appState.subscribe((now) => now === "background" && interrupt());
    return () => {
      stopListening();
      isInFront.current = false;
      interrupt();
    };
  }, [isFocused, isRinging, interrupt]);

  // The link was lost, and the gate stopped without the user.
  useEffect(() => {
    if (state !== "obeying") latest.current();
  }, [state]);

  /** Gives true once the board has the order, if the user is still there to see what it does. */
  const move = useCallback(
    async (movement: Movement, value: string): Promise<boolean> => {
      if (!isInFront.current || appState.current() === "background") return false;
      const mine = {};
      order.current = mine;
      const isWanted = () => order.current === mine;
      setFailure(undefined);
      try {
        return (await gate.move(movement, value, isWanted)) && isWanted();
      } catch (error) {
        if (isWanted()) setFailure(error instanceof GateIsLearning ? "learning" : "silent");
        return false;
      }
    },
    [gate],
  );

  /** Makes the link again, and moves nothing. */
  const reconnect = useCallback(async () => {
    if (await connectDevice(undefined, true)) setFailure(undefined);
  }, [connectDevice]);

  const trouble: GateTrouble | undefined = state === "obeying" ? failure : state;
  return { move, stop, reconnect, trouble };
}

export type GateOrders = ReturnType<typeof useGateOrders>;
