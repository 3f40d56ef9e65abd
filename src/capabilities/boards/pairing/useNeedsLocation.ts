import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { bluetooth } from "@/platform/bluetooth";

const LOOK = 1000;

/**
 * Whether a search would find nothing because the phone's location is switched off; not known at first. No phone tells
 * of it, and it can be switched over the app, too.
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
