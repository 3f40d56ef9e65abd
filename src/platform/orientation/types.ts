export type Orientation = "portrait" | "landscape";

export interface ScreenOrientation {
  current(): Orientation;
  lock(orientation: Orientation): Promise<void>;
  unlock(): Promise<void>;
  subscribe(listener: (orientation: Orientation) => void): () => void;
}
