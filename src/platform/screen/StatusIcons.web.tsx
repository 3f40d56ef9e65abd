import { useEffect } from "react";
import { phoneBridge } from "../web/phoneBridge";
import type { StatusIconsProps } from "./types";

const wishes: StatusIconsProps[] = [];

function tell() {
  const { color = "light" } = wishes.at(-1) ?? {};
  if (phoneBridge.state()) phoneBridge.send({ type: "status-icons", color });
}

/** The colour of clock and battery, which the phone draws over the app. The component mounted last decides. */
export function StatusIcons({ color }: StatusIconsProps) {
  useEffect(() => {
    const wish = { color };
    wishes.push(wish);
    tell();
    return () => {
      wishes.splice(wishes.indexOf(wish), 1);
      tell();
    };
  }, [color]);
  return null;
}
