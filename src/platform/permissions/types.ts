/** "bluetooth-scan" includes the location on versions of Android that hold a search for a way to find the phone. */
export type Permission =
  "location" | "bluetooth-scan" | "bluetooth-connect" | "notifications" | "camera" | "microphone";

export type PermissionAnswer = "granted" | "denied" | "never-ask-again";

export interface Permissions {
  check(permission: Permission): Promise<boolean>;
  request(permission: Permission): Promise<PermissionAnswer>;
  /** Puts the questions for several in one go; answers each. */
  requestAll<P extends Permission>(wanted: P[]): Promise<Record<P, PermissionAnswer>>;
}
