import type { Scrolling } from "./types";

export const scrolling: Scrolling = {
  holdTouch: () => undefined,
  allowAnimated: () => undefined,
};
