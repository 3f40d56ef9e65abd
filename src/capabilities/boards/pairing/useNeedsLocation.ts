import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { bluetooth } from "@/platform/bluetooth";

const LOOK = 1000;

/**
 * Returns whether a search would find nothing because the phone's location is switched off; `undefined` at first. Asks
 * again every second, because phones don't report a change and the user can make it without leaving the app.
 */
export function useNeedsLocation(): boolean | undefined {
  const isFocused = useIsFocused();
  const [needsLocation, setNeedsLocation] = useState<boolean>();
  useEffect(() => {
    if (!isFocused) return;
    const look = async () => setNeedsLocation(await bluetooth.needsLocation());
    look();
    const timer = setInterval(look, LOOK);
    return () => clearInterval(timer);
  }, [isFocused]);
  return needsLocation;
}
