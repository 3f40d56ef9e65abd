import { findEntry } from "@/config/findEntry";
import type { PictogramName } from "@/icons";
import type { StatusDictionary } from "@/records/types";

interface OpeningState {
  textKey: string;
  icon: PictogramName;
}

const states: Record<string, OpeningState> = {
  open: { textKey: "OPEN_STATUS", icon: "unlock" },
  opening: { textKey: "OPENING_STATUS", icon: "lock" },
  closed: { textKey: "CLOSED_STATUS", icon: "lock" },
  closing: { textKey: "CLOSING_STATUS", icon: "lock" },
};

/** Returns how to show the gate or door behind the gateway, or `undefined` for an unknown state. */
export const openingState = (status: StatusDictionary[string]) =>
  findEntry(states, String(status).toLowerCase());
