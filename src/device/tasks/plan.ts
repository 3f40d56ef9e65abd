import type { TFunction } from "i18next";

/** One of the tasks that a device's page offers, whether the household has planned it or not. */
export interface TaskSlot {
  type: "Schedule" | "Delay";
  name: string;
  title: (t: TFunction) => string;
  /** The task's action, for a device without switches to choose it. */
  associatedAction?: string;
  /** The name of that action in the editor. */
  actionLabel?: string;
}

export interface ActionSwitch {
  /** What the device is told when the switch is off, and when it is on. */
  actionNames: readonly [off: string, on: string];
  value: boolean;
  label: string;
}

export type ActionSwitches = Readonly<Record<string, ActionSwitch>>;

/** What can be planned for a kind of device. */
export interface TaskPlan {
  slots: readonly TaskSlot[];
  /** The switches that choose what a task does. All are on at first. */
  switches: ActionSwitches;
  /** The device has only one action, so no switch is shown. */
  isFixed?: boolean;
  /** A line above the switches. */
  note?: string;
}

export const scheduleSlots: readonly TaskSlot[] = [
  { type: "Schedule", name: "Default", title: (t) => t("MENU_SCENARIOS") },
  { type: "Schedule", name: "Other", title: (t) => `${t("MENU_SCENARIOS")} 2` },
];

/** For devices that are switched on and off. */
export const switchSlots: readonly TaskSlot[] = [
  ...scheduleSlots,
  { type: "Delay", name: "Delay", title: (t) => t("scenarios:DELAY") },
];

export const onOffSwitch = (label: string, channel = ""): ActionSwitch => ({
  actionNames: [`OFF${channel}`, `ON${channel}`],
  value: true,
  label,
});
