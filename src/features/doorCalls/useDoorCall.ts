import { useEffect, useEffectEvent, useRef, useState } from "react";
import { type CallEnd, type CallState, type Door, DoorCall } from "./DoorCall";

interface CallOptions extends Door {
  callback?: () => void;
  onEnded?: (how: CallEnd) => void;
}

/** Holds a call while the component is mounted. `callAgain` replaces one that ended. */
export function useDoorCall({ callback, onEnded, ...door }: CallOptions) {
  const [attempt, setAttempt] = useState(1);
  const [state, setState] = useState<CallState>();
  const call = useRef<DoorCall>(undefined);
  const tellOffer = useEffectEvent(() => callback?.());
  const tellEnd = useEffectEvent((how: CallEnd) => onEnded?.(how));
  const open = useEffectEvent(
    () => new DoorCall(door, { onChange: setState, onOffer: tellOffer, onEnded: tellEnd }),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another door or another attempt is another call.
  useEffect(() => {
    const current = open();
    call.current = current;
    return () => current.end();
  }, [door.itemId, attempt]);

  const callAgain = () => {
    setState(undefined);
    setAttempt(attempt + 1);
  };
  return { call, state, callAgain };
}
