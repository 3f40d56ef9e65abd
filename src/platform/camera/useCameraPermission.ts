import { useEffect, useRef, useState } from "react";
import { permissions } from "../permissions";

/** Asks for the camera; true once it is allowed. */
export function useCameraPermission(onRefused: (() => void) | undefined): boolean {
  const [isAllowed, setIsAllowed] = useState(false);
  const refused = useRef(onRefused);
  refused.current = onRefused;
  useEffect(() => {
    let isShown = true;
    permissions
      .request("camera")
      .catch(() => "denied" as const)
      .then((answer) => {
        if (!isShown) return;
        if (answer === "granted") setIsAllowed(true);
        else refused.current?.();
      });
    return () => {
      isShown = false;
    };
  }, []);
  return isAllowed;
}
