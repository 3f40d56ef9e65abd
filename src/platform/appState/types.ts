export type AppStateName = "active" | "background" | "inactive";

export interface ApplicationState {
  current(): AppStateName;
  subscribe(listener: (state: AppStateName) => void): () => void;
}
