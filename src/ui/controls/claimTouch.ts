/** For what can be held and dragged within a card: a long touch would else lift the card out of its list. */
export const claimTouch = () => true;
