export type Permission =
  "location" | "bluetooth-scan" | "bluetooth-connect" | "notifications" | "camera" | "microphone" | "photos";

export type PermissionAnswer = "granted" | "denied" | "never-ask-again";

export interface PermissionRationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
  buttonNeutral?: string;
}

export interface Permissions {
  check(permission: Permission): Promise<boolean>;
  request(permission: Permission, rationale?: PermissionRationale): Promise<PermissionAnswer>;
  /** Puts the questions for several in one go; answers each. */
  requestAll<P extends Permission>(wanted: P[]): Promise<Record<P, PermissionAnswer>>;
}
