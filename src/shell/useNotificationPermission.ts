import { useCallback, useEffect, useState } from "react";
import { appPresence } from "@/platform/appPresence";
import { links } from "@/platform/links";
import { permissions } from "@/platform/permissions";

/** Whether the phone lets the app's notifications through. Its user can change that outside the app, too. */
export function useNotificationPermission() {
  const [isAllowed, setAllowed] = useState<boolean>();
  const look = useCallback(async () => {
    const found = await permissions.check("notifications");
    setAllowed(found);
    return found;
  }, []);
  useEffect(() => {
    look();
    return appPresence.subscribe(look);
  }, [look]);

  return {
    /** `undefined` at first. */
    isAllowed,
    /** Asks the user, or leads to the phone's settings if the phone no longer asks. */
    async request() {
      const answer = await permissions.request("notifications");
      if (!(await look()) && answer !== "denied") links.openAppSettings();
    },
  };
}
