/** For what can be held and dragged: a card around it would else be lifted out of its list, or a pop-up closed. */
export const claimTouch = () => true;
