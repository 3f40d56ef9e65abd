import { createContext, type RefObject } from "react";

/**
 * The choice in a pop-up that isn't confirmed yet. The pop-up keeps it until it is closed, because its content is
 * unmounted while a ring is answered.
 */
export const Unconfirmed = createContext<RefObject<unknown> | undefined>(undefined);
