import { createContext, type RefObject } from "react";

/**
 * What has been chosen in a pop-up and not confirmed yet. The pop-up keeps it until it is closed: its content is gone
 * while a ring is answered.
 */
export const Unconfirmed = createContext<RefObject<unknown> | undefined>(undefined);
