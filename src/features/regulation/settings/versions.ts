import type { Resource } from "@/records/types";

const REGULATION = "Régulation_de_température";

/** Compares number by number: 2.10 is newer than 2.9. */
export function isNewer(version: string, installed: string): boolean {
  const [parts, old] = [version, installed].map((text) => text.split(".").map(Number));
  const at = parts?.findIndex((part, place) => part !== (old?.[place] ?? 0)) ?? -1;
  return at >= 0 && (parts?.[at] ?? 0) > (old?.[at] ?? 0);
}

/**
 * The version of the regulation in the cloud's list of applications. If it is listed several times, the last entry
 * counts.
 */
export const latestVersion = (apps: Resource<{ name: string; version: string }>[] = []) =>
  apps.findLast(({ resource }) => resource.name === REGULATION)?.resource.version;
