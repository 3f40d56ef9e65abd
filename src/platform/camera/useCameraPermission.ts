import { useEffect, useEffectEvent, useState } from "react";
import { permissions } from "../permissions";

/** Asks for the camera; returns true once it is allowed. */
export function useCameraPermission(onRefused: (() => void) | undefined): boolean {
  const [isAllowed, setIsAllowed] = useState(false);
  const refuse = useEffectEvent(() => onRefused?.());
  useEffect(() => {
    let isShown = true;
    permissions
      .request("camera")
      .catch(() => "denied" as const)
      .then((answer) => {
        if (!isShown) return;
        if (answer === "granted") setIsAllowed(true);
        else refuse();
      });
    return () => {
      isShown = false;
    };
  }, []);
  return isAllowed;
}
