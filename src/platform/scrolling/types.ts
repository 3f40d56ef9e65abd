export interface Scrolling {
  /**
   * Keeps the finger that is down from scrolling anything until it is lifted. Phones do so by themselves once a
   * gesture has taken the finger over.
   */
  holdTouch(): void;
  /** Lets animations scroll a list, which phones allow anyway. */
  allowAnimated(list: { getScrollableNode(): unknown } | null): void;
}
