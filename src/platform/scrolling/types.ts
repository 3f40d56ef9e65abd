export interface Scrolling {
  /**
   * Keeps the finger that is down from scrolling anything until it is lifted. Only browsers need this: on phones, a
   * gesture that has begun stops the scrolling by itself.
   */
  holdTouch(): void;
  /** Lets animations scroll a list, which phones allow anyway. */
  allowAnimated(list: { getScrollableNode(): unknown } | null): void;
}
