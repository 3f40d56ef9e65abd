import { useRef, useState } from "react";
import type { useThermostat } from "../useThermostat";

type Set = ReturnType<typeof useThermostat>["set"];

/** Counts what the thermostat refuses: sliders keep where they were let go, and have to begin anew. */
export function useRefusals(set: Set) {
  const [refusals, setRefusals] = useState(0);
  const told = useRef(0);
  const tell = async (...wish: Parameters<Set>) => {
    told.current += 1;
    const own = told.current;
    const isTaken = await set(...wish);
    // What has been asked for since is still on its way.
    if (!isTaken && own === told.current) setRefusals(own);
  };
  return { refusals, tell };
}
