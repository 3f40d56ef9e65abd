import { executeAtOnce } from "@/cloud/commands/sendOnce";
import type { ObjectView } from "@/device/useObject";
import type { StatusDictionary, StoredObject } from "@/records/types";

/** How far the installation of a gate board has come, as its record keeps it. */
export const onboardingStatuses = {
  STATUS_NAME: "on_boarding",
  ON_BOARDING: "on_boarding",
  AUTO_LEARNED: "auto_learned",
  WIFI_FAILED: "wifi_failed",
  WIFI_OK: "wifi_ok",
  /** The user had the board's Wi-Fi link cut, to use the gate without the cloud. */
  UN_CONNECTED: "un_connected",
} as const;

/**
 * "1" on a gate's record until the gate has learnt its way. Its motors may turn the wrong way until then, even if it is
 * online. Gates that were installed before this was kept have none.
 */
export const NEVER_LEARNT = "__user_never_learnt";

/** A board that has been online and has no fault knows its way, whoever has taught it, and whatever its record says. */
const knowsItsWay = ({ board_model, board_error }: StatusDictionary) =>
  Boolean(board_model) && String(board_error) === "0";

/** Whether a gate's installation begins with the test of its motors, when it goes on. */
export const hasNeverLearnt = (statuses: StatusDictionary = {}) =>
  statuses[NEVER_LEARNT] === "1" && !knowsItsWay(statuses);

/** Whether the cloud has no link to a gate: its record counts as connected before its board was ever online. */
export const lacksWifi = (statuses: StatusDictionary = {}) =>
  !statuses.board_model || statuses[onboardingStatuses.STATUS_NAME] === onboardingStatuses.UN_CONNECTED;

/** Set while a board is installed whose record the cloud doesn't follow up as it does a gate motor's. */
export const INSTALLING = "__user_installing";

/**
 * Whether the installation that created this record was broken off, so that the next one completes it. A board that is
 * online has been installed, though the mark may still be there: the app was closed, or the cloud busy.
 */
export const isBrokenOff = ({ statusDictionary = {}, connected }: StoredObject) =>
  (statusDictionary[onboardingStatuses.STATUS_NAME] === onboardingStatuses.ON_BOARDING &&
    !(connected && knowsItsWay(statusDictionary))) ||
  hasNeverLearnt(statusDictionary) ||
  (statusDictionary[INSTALLING] === "1" && !connected);

type OnboardingStatus = (typeof onboardingStatuses)[keyof typeof onboardingStatuses];

/** What has a gate's record keep how far its installation has come. */
export const onboardingAction = (value: OnboardingStatus) =>
  ["SET_ONBOARDING_STATUS_VALUE", { mArgs: [{ name: "statusValue", value, type: "TEXT" }] }] as const;

export const keepOnboardingStatus = ({ itemId }: Pick<ObjectView, "itemId">, value: OnboardingStatus) =>
  executeAtOnce(itemId, ...onboardingAction(value));
