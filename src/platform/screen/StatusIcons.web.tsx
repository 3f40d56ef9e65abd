import { useEffect } from "react";
import { phoneBridge } from "../web/phoneBridge";
import type { StatusIconsProps } from "./types";

const mounted: StatusIconsProps[] = [];

function tell() {
  const { color = "light" } = mounted.at(-1) ?? {};
  if (phoneBridge.state()) phoneBridge.send({ type: "status-icons", color });
}

/** The colour of clock and battery, which the phone draws over the app. The component mounted last decides. */
export function StatusIcons({ color }: StatusIconsProps) {
  useEffect(() => {
    const own = { color };
    mounted.push(own);
    tell();
    return () => {
      mounted.splice(mounted.indexOf(own), 1);
      tell();
    };
  }, [color]);
  return null;
}
