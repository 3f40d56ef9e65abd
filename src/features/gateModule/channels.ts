import type { PictogramName } from "@/icons";
import type { StatusDictionary } from "@/records/types";

type ChannelNumber = 1 | 2;

interface Channel {
  actionId: ChannelNumber;
  picture: PictogramName;
  textKey: string;
}

/** The module's two contacts: the whole gate for cars, one leaf for people. */
export const channels: readonly Channel[] = [
  { actionId: 1, picture: "car", textKey: "motor:REMOTE_FULL_OPEN" },
  { actionId: 2, picture: "pedestrian", textKey: "motor:REMOTE_PARTIAL_OPEN" },
];

export const isOn = (statuses: StatusDictionary | undefined, channel: ChannelNumber) =>
  statuses?.[`s${channel}`] === "on";

export const openAction = (channel: ChannelNumber) => `OPEN S${channel}`;
