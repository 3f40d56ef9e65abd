/**
 * Keeps the finger that is down from scrolling anything until it is lifted. Phones do so by themselves once a gesture
 * has taken the finger over.
 */
export type HoldTouchScroll = () => void;
