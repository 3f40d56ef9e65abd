import { useIsFocused } from "@react-navigation/native";
import {
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from "react";
import { appPresence } from "@/platform/appPresence";
import { urgent, useIsHeld } from "@/ui";
import type { GateState } from "../motion/GateMotion";
import { GateIsLearning, type Movement } from "../motion/WizardGate";
import { useBleWizard } from "../wizard/BleWizardContext";
import { openFromClosed } from "./openFromClosed";

/** What stands in the way of the page's orders. */
export type GateTrouble = Exclude<GateState, "obeying"> | "learning" | "silent";

interface Order {
  /** The board has it. */
  isTaken: boolean;
}

const never = () => () => undefined;

/** How often a board that learns is asked whether it has finished. */
const LOOK = 2000;

/**
 * The orders of one page to the gate, which stands on a `GatePage`. They last as long as the page is in front: whoever
 * leaves it, on whatever way, cancels what the board hasn't taken yet and stops what moves. So does a ring, which covers
 * the page, and the home button. A board that learns its gate works on, until the page is left for good.
 */
export function useGateOrders(onInterrupted: () => void) {
  const { gate, read, connectDevice } = useBleWizard();
  const isFocused = useIsFocused();
  /** Whether the gate may be moving although it was told to stop; a page that asks has to say so. */
  const state = useSyncExternalStore(isFocused ? gate.subscribe : never, gate.getState);
  const [failure, setFailure] = useState<"learning" | "silent">();
  /** The newest order; only that one may still be sent. */
  const order = useRef<Order>(undefined);

  const stop = useCallback(
    (movement?: Movement) => {
      order.current = undefined;
      return gate.stop(movement);
    },
    [gate],
  );
  const tellInterrupted = useEffectEvent(onInterrupted);
  const interrupt = useEffectEvent(() => {
    const interrupted = order.current;
    order.current = undefined;
    if (interrupted) tellInterrupted();
    if (interrupted?.isTaken === false) gate.stop();
    else gate.leave();
  });

  const isRinging = useIsHeld(urgent);
  const isInFront = useRef(false);
  useLayoutEffect(() => {
    if (!isFocused || isRinging) return;
    isInFront.current = true;
    const stopListening = appPresence.subscribe((now) => now === "background" && interrupt());
    return () => {
      stopListening();
      isInFront.current = false;
      interrupt();
    };
  }, [isFocused, isRinging]);
  useEffect(() => () => void stop(), [stop]);

  // The link was lost, and the gate is stopped without the user, over a new one.
  useEffect(() => {
    if (state === "obeying") return;
    order.current = undefined;
    setFailure(undefined);
    tellInterrupted();
  }, [state]);

  /** Gives true once the board has the order, if the user is still there to see what it does. */
  const give = useCallback(async (send: (isWanted: () => boolean) => Promise<boolean>): Promise<boolean> => {
    if (!isInFront.current || appPresence.current() === "background") return false;
    const mine: Order = { isTaken: false };
    order.current = mine;
    const isWanted = () => order.current === mine;
    setFailure(undefined);
    try {
      mine.isTaken = await send(isWanted);
      return mine.isTaken && isWanted();
    } catch (error) {
      if (isWanted()) setFailure(error instanceof GateIsLearning ? "learning" : "silent");
      return false;
    }
  }, []);
  const move = useCallback(
    (movement: Movement, value: string) => give((isWanted) => gate.move(movement, value, isWanted)),
    [give, gate],
  );
  /** Has the user see a leaf open: one that stands open is closed first. */
  const showOpening = useCallback(
    (leaf: Movement, standsOpen: (gate: string) => boolean, onClosing: () => void) =>
      give(async (isWanted) => {
        await connectDevice(undefined, true);
        return openFromClosed({ gate, read }, leaf, isWanted, standsOpen, onClosing);
      }),
    [give, gate, read, connectDevice],
  );

  // Whoever has started it may have gone, and the board tells nobody by itself.
  const isLearning = isFocused && failure === "learning";
  useEffect(() => {
    if (!isLearning) return;
    const timer = setInterval(async () => {
      const isReached = await connectDevice(undefined, true);
      const isGoingOn = isReached ? await gate.findLearning().catch(() => true) : false;
      if (isGoingOn) return;
      setFailure((now) => (now !== "learning" ? now : isReached ? undefined : "silent"));
    }, LOOK);
    return () => clearInterval(timer);
  }, [isLearning, gate, connectDevice]);

  /** Makes the link again, and moves nothing. Gives whether the board answers. */
  const reconnect = useCallback(async () => {
    const isReached = Boolean(await connectDevice(undefined, true));
    if (isReached) setFailure(undefined);
    return isReached;
  }, [connectDevice]);

  const trouble: GateTrouble | undefined = state === "obeying" ? failure : state;
  return { move, showOpening, stop, reconnect, trouble };
}

export type GateOrders = ReturnType<typeof useGateOrders>;
