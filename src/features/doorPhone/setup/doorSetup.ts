import { Api } from "@/cloud/Api";
import { refreshOrAddObject } from "@/cloud/loading/loadingQueue";
import { succeeded } from "@/cloud/results";
import { store } from "@/cloud/store";
import type { RecordId } from "@/records/types";

/** What a door phone opens: the gate for cars, the door for people. */
export interface Openings {
  gate: boolean;
  door: boolean;
}

export type DoorKeeperSetup = "both" | "gate" | "door" | "none";

export function setupWord({ gate, door }: Openings): DoorKeeperSetup {
  if (gate && door) return "both";
  if (gate) return "gate";
  return door ? "door" : "none";
}

/** Answers whether the cloud took it. The record then tells which openings the door phone offers. */
export async function configure(itemId: RecordId, setup: string): Promise<boolean> {
  const result = await Api.executeAction(itemId, "CONF", { mArgs: [{ name: "setup", value: setup }] });
  refreshOrAddObject(itemId, store);
  return succeeded(result);
}
