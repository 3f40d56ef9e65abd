import type { RuntimeDatas } from "@/store/state";
import type { Day } from "./week/dayRanges";

type Saved = RuntimeDatas | undefined;

/** Where a device's runtime data has what is on its way to the cloud. */
export const dayKey = (dayIndex: number) => `savedDay ${dayIndex}`;
export const setpointKey = (mode: string) => `savedSetpoint ${mode}`;

export const dayBeingSaved = (saved: Saved, dayIndex: number) => saved?.[dayKey(dayIndex)] as Day | undefined;
export const setpointBeingSaved = (saved: Saved, mode: string) =>
  saved?.[setpointKey(mode)] as string | number | undefined;
