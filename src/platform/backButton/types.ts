/** The phone's back button. A listener that returns true has handled the press; the newest is asked first. */
export interface BackButton {
  subscribe(listener: () => boolean): () => void;
  /**
   * The navigators' turn, after every listener: `goBack` returns whether there was a screen to leave.
   * On phones the navigation library listens to the button itself and this does nothing.
   */
  attachNavigators(goBack: () => boolean): () => void;
}
