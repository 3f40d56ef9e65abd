import { permissions } from "@/platform/permissions";
import type { Permission } from "@/platform/permissions/types";

/** Needed to search for boards, and to connect to one. */
export const boardPermissions = ["bluetooth-scan", "bluetooth-connect"] as const satisfies Permission[];

export async function areAllowed(needed: readonly Permission[]): Promise<boolean> {
  const answers = await Promise.all(needed.map((permission) => permissions.check(permission)));
  return answers.every(Boolean);
}
