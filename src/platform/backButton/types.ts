/** The phone's back button. A listener that returns true has handled the press; the newest is asked first. */
export interface BackButton {
  subscribe(listener: () => boolean): () => void;
  /**
   * The navigators are asked after all listeners. `goBack` returns whether there was a screen to leave. On phones this
   * does nothing, because the navigation library listens to the button itself.
   */
  attachNavigators(goBack: () => boolean): () => void;
}
