import type { TFunction } from "i18next";

/** One of the tasks that a device's page offers, whether the household has planned it or not. */
export interface TaskSlot {
  type: "Schedule" | "Delay";
  name: string;
  title: (t: TFunction) => string;
  /** What the task tells a device that has no switch to choose it with. */
  associatedAction?: string;
}

const schedules: TaskSlot[] = [
  { type: "Schedule", name: "Default", title: (t) => t("MENU_SCENARIOS") },
  { type: "Schedule", name: "Other", title: (t) => `${t("MENU_SCENARIOS")} 2` },
];

/** Of lights and plugs. */
export const switchSlots: readonly TaskSlot[] = [
  ...schedules,
  { type: "Delay", name: "Delay", title: (t) => t("scenarios:DELAY") },
];

export const gateSlots: readonly TaskSlot[] = schedules;

export const shutterSlots: readonly TaskSlot[] = [
  { type: "Schedule", name: "Open", title: (t) => t("scenarios:OPEN"), associatedAction: "UP" },
  { type: "Schedule", name: "Close", title: (t) => t("scenarios:CLOSE"), associatedAction: "DOWN" },
];
