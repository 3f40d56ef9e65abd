import { Hold, useHold, useIsHeld } from "./Hold";
import { usePageInFront } from "./usePageInFront";

const wholePages = new Hold();

/** Says that this page needs its foot, where its buttons are, for as long as it is in front. */
export const useWholePage = (isNeeded = true) => useHold(wholePages, usePageInFront() && isNeeded);

/** Whether nothing that can wait may lie over the page in front. */
export const useIsPageWhole = () => useIsHeld(wholePages);
