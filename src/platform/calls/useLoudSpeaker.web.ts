import { useEffect, useState } from "react";
import { phoneBridge } from "../web/phoneBridge";
import type { LoudSpeaker } from "./types";

const hasHeadset = () => phoneBridge.state()?.headset ?? false;

/** An app can't choose where a browser plays sound: `CallPicture` lowers the volume instead. */
export function useLoudSpeaker(_isCalling: boolean): LoudSpeaker {
  const [choice, setChoice] = useState<boolean>();
  const [headset, setHeadset] = useState(hasHeadset);
  useEffect(() => phoneBridge.on("state", () => setHeadset(hasHeadset())), []);
  const isOn = choice ?? !headset;
  return { isOn, toggle: () => setChoice(!isOn) };
}
