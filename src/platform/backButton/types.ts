/** The phone's back button. A listener that answers true has handled the press; the newest is asked first. */
export interface BackButton {
  subscribe(listener: () => boolean): () => void;
}
