import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { appState } from "@/platform/appState";
import { bluetooth } from "@/platform/bluetooth";
import { links } from "@/platform/links";

/**
 * Whether a search would find nothing because the phone's location is switched off; not known at first. Looked up
 * whenever the user comes back, from the phone's settings for instance.
 */
export function useLocationNeed() {
  const isFocused = useIsFocused();
  const [needsLocation, setNeedsLocation] = useState<boolean>();

  const look = useCallback(async () => {
    const isNeeded = await bluetooth.needsLocation();
    setNeedsLocation(isNeeded);
    return isNeeded;
  }, []);
  useEffect(() => {
    if (!isFocused) return;
    look();
    return appState.subscribe((state) => {
      if (state === "active") look();
    });
  }, [isFocused, look]);

  /** It may have been switched on over the app, which doesn't notice. */
  const switchOn = async () => {
    if (await look()) links.openLocationSettings();
  };
  return { needsLocation, switchOn };
}
