/** `reason`: why there is no position. The user refused it, the phone can't tell, or it took too long. */
export type PositionAnswer =
  | { latitude: number; longitude: number; reason?: undefined }
  | { reason: "refused" | "unavailable" | "too-late" };

export interface PhonePosition {
  /** Gives up after `patience`, in milliseconds. */
  find(patience?: number): Promise<PositionAnswer>;
}
