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

  const load = async () => {
    latest.current += 1;
    const own = latest.current;
    setFailed(false);
    const found = await read();
    if (own !== latest.current) return;
    if (found === undefined) setFailed(true);
    else setValue(found);
  };
  useUpToDate(load);
  return { value, isFailed, load };
}
