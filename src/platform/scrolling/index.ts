import type { HoldTouchScroll } from "./types";

export const holdTouchScroll: HoldTouchScroll = () => undefined;
