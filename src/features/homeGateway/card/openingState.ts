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

/** How the opening behind the gateway is shown; nothing for a state that no word is known for. */
export const openingState = (status: StatusDictionary[string]) =>
  findEntry(states, String(status).toLowerCase());
