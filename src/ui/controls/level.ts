import type { StatusDictionary } from "@/records/types";

export interface Level {
  /** The level to show. */
  level: number;
  /** Called when a finger takes the thumb. */
  hold: () => void;
  slide: (level: number) => void;
  /** Called without a level if the thumb was only touched. */
  release: (level?: number) => void;
}

const HALF_WAY = 50;

/** A whole level from 0 to 100. */
const clampLevel = (level: number) => Math.min(Math.max(Math.round(level), 0), 100);

/** The level that a status tells, if any. */
export function knownLevel(status: StatusDictionary[string]): number | undefined {
  const level = Number.parseFloat(String(status));
  return Number.isNaN(level) ? undefined : clampLevel(level);
}

/** The level to show: the middle while the device hasn't reported any. */
export const levelOf = (status: StatusDictionary[string]) => knownLevel(status) ?? HALF_WAY;

/** The argument that every command with a level takes. */
export const levelArgument = (level: number) => ({ mArgs: [{ name: "level", value: clampLevel(level) }] });
