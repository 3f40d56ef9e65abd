/** How much of the app its user sees. */
export type Presence = "active" | "background" | "inactive";

export interface AppPresence {
  current(): Presence;
  subscribe(listener: (state: Presence) => void): () => void;
}
