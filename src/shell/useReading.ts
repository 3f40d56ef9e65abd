import { useRef, useState } from "react";
import { useUpToDate } from "./useUpToDate";

/**
 * Reads data that isn't loaded with the home, and keeps it up to date as long as its page is open. The old value stays
 * until the new one is there. `read` resolves to `undefined` if it has failed.
 */
export function useReading<T>(read: () => Promise<T | undefined>) {
  const [value, setValue] = useState<T>();
  const [isFailed, setFailed] = useState(false);
  const latest = useRef(0);

  /** Reads once more though nobody has asked for it: a failure stays on show until the answer is there. */
  const lookAgain = async () => {
    latest.current += 1;
    const own = latest.current;
    const found = await read();
    if (own !== latest.current) return;
    setFailed(found === undefined);
    if (found !== undefined) setValue(found);
  };
  const load = () => {
    setFailed(false);
    return lookAgain();
  };
  useUpToDate(load);
  return { value, isFailed, load, lookAgain };
}
