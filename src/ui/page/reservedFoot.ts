import { Hold, useHold, useIsHeld } from "./Hold";
import { usePageInFront } from "./usePageInFront";

const reservedFeet = new Hold();

/** Keeps the foot of the page free of banners, for the page's buttons, while it is in front. */
export const useReservedFoot = (isNeeded = true) => useHold(reservedFeet, usePageInFront() && isNeeded);

/** Whether the page in front needs its foot for buttons. Banners and whatever else can wait must not cover it. */
export const useIsFootReserved = () => useIsHeld(reservedFeet);
