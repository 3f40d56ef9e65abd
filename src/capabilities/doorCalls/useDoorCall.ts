import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { type CallEnd, type CallState, type Door, DoorCall } from "./DoorCall";

interface CallOptions extends Omit<Door, "isLocalShown"> {
  callback?: () => void;
  onEnded?: (how: CallEnd) => void;
}

/** A shorter press on the talk button, in ms, is a tap. */
const TAP = 400;

/** Holds a call while the component is mounted. `callAgain` replaces one that ended. */
export function useDoorCall({ callback, onEnded, ...door }: CallOptions) {
  const [attempt, setAttempt] = useState(1);
  const [state, setState] = useState<CallState>();
  const call = useRef<DoorCall>(undefined);
  const tellOffer = useEffectEvent(() => callback?.());
  const tellEnd = useEffectEvent((how: CallEnd) => onEnded?.(how));
  const open = useEffectEvent(() => {
    // A hidden picture stays hidden, and a closed microphone closed, when the user calls again.
    const { isLocalShown = door.isQrCode, isTalking = door.isTalking } = state ?? {};
    const events = { onChange: setState, onOffer: tellOffer, onEnded: tellEnd };
    return new DoorCall({ ...door, isLocalShown, isTalking }, events);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another door or another attempt is another call.
  useEffect(() => {
    const current = open();
    call.current = current;
    return () => current.end();
  }, [door.itemId, attempt]);

  // A page that another one covers stays mounted: microphone and camera would go on unseen. Over a locked screen there
  // are no pages.
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener("blur", () => call.current?.end("left")), [navigation]);

  const callAgain = () => {
    setState((ended) => ended && { ...ended, wasConnected: false, end: undefined });
    setAttempt(attempt + 1);
  };
  const openedAt = useRef(Number.NaN);
  /**
   * Opens the microphone while the talk button is pressed. In an answered call, where it is open from the start, a tap
   * switches it on or off. Returns whether it is open.
   */
  const talk = (isPressed: boolean) => {
    if (isPressed) openedAt.current = state?.isTalking ? Number.NaN : Date.now();
    const isTap = Date.now() - openedAt.current < TAP;
    const isTalking = isPressed || (door.isTalking && isTap);
    call.current?.talk(isTalking);
    return isTalking;
  };
  return { call, state, callAgain, talk };
}
