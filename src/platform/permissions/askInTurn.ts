import type { Permission, PermissionAnswer } from "./types";

/** For systems that ask the user for one permission at a time. */
export async function askInTurn<P extends Permission>(
  wanted: P[],
  request: (permission: P) => Promise<PermissionAnswer>,
): Promise<Record<P, PermissionAnswer>> {
  const answers: Partial<Record<P, PermissionAnswer>> = {};
  for (const permission of wanted) answers[permission] = await request(permission);
  return answers as Record<P, PermissionAnswer>;
}
