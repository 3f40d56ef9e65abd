import type { StatusDictionary } from "@/cloud/types";
import type { PictogramName } from "@/icons";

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
export function openingState(status: StatusDictionary[string]): OpeningState | undefined {
  const name = String(status).toLowerCase();
  return Object.hasOwn(states, name) ? states[name] : undefined;
}
