import { isListening } from "@/cloud/events/connection";
import { getObjects } from "@/cloud/loadHome";

/** New tasks reach the store as the event channel announces them. While it is cut they have to be read. */
export function readUnannounced() {
  if (!isListening()) getObjects();
}
