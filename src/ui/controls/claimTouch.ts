/** For controls that are dragged within a card: a long touch would otherwise lift the card out of its list. */
export const claimTouch = () => true;
