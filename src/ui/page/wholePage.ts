import { Hold, useHold, useIsHeld } from "./Hold";
import { usePageInFront } from "./usePageInFront";

const wholePages = new Hold();

/** Keeps the foot of the page free of banners, for the page's buttons, while it is in front. */
export const useWholePage = (isNeeded = true) => useHold(wholePages, usePageInFront() && isNeeded);

/** Whether the page in front needs its foot: whatever can wait must not cover it. */
export const useIsPageWhole = () => useIsHeld(wholePages);
