import type { StatusDictionary } from "./types";

/** Whether a gate that reports this is on its way. */
export const isMoving = (status: StatusDictionary[string]) => status === "opening" || status === "closing";
