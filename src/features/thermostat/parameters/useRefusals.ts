import { useRef, useState } from "react";
import type { useThermostat } from "../useThermostat";

type SetAspect = ReturnType<typeof useThermostat>["set"];

/** Returns `refusals`, a number that changes with each refusal. As a slider's `key`, it puts the thumb back. */
export function useRefusals(set: SetAspect) {
  const [refusals, setRefusals] = useState(0);
  const told = useRef(0);
  const tell = async (...wish: Parameters<SetAspect>) => {
    told.current += 1;
    const own = told.current;
    const isTaken = await set(...wish);
    // While a newer choice is on its way, the sliders go on showing that one.
    if (!isTaken && own === told.current) setRefusals(own);
  };
  return { refusals, tell };
}
