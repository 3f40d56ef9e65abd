import { createContext, type RefObject } from "react";

/**
 * What the user has chosen in a pop-up, but not confirmed yet. The pop-up keeps it, because its content is unmounted
 * while a ring is answered.
 */
export const Unconfirmed = createContext<RefObject<unknown> | undefined>(undefined);
