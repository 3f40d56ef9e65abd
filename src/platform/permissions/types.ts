/** "bluetooth-scan" includes the location on older versions of Android: a search for boards could locate the phone. */
export type Permission =
  "location" | "bluetooth-scan" | "bluetooth-connect" | "notifications" | "camera" | "microphone";

export type PermissionAnswer = "granted" | "denied" | "never-ask-again";

export interface Permissions {
  check(permission: Permission): Promise<boolean>;
  request(permission: Permission): Promise<PermissionAnswer>;
  /** Asks for several in one go; resolves to the answer for each. */
  requestAll<P extends Permission>(wanted: P[]): Promise<Record<P, PermissionAnswer>>;
}
