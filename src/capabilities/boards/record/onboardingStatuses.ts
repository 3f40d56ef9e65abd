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
  /** The user has chosen to use the gate without Wi-Fi, and so without the cloud. */
  UN_CONNECTED: "un_connected",
} as const;

/**
 * "1" on a gate's record until the gate has learnt its way. Its motors may turn the wrong way until then, even if it is
 * online. Gates that were installed before this status existed lack it.
 */
export const NEVER_LEARNT = "__user_never_learnt";

/** A board that has been online and has no fault knows its way, whoever has taught it, and whatever its record says. */
const knowsItsWay = ({ board_model, board_error }: StatusDictionary) =>
  Boolean(board_model) && String(board_error) === "0";

/** Returns whether a gate's installation has to resume with the test of its motors. */
export const hasNeverLearnt = (statuses: StatusDictionary = {}) =>
  statuses[NEVER_LEARNT] === "1" && !knowsItsWay(statuses);

/** Returns whether a gate has no link to the cloud: `connected` is set even before its board was ever online. */
export const lacksWifi = (statuses: StatusDictionary = {}) =>
  !statuses.board_model || statuses[onboardingStatuses.STATUS_NAME] === onboardingStatuses.UN_CONNECTED;

/** Set during the installation of a board that doesn't drive a gate. For gates, the cloud keeps `on_boarding`. */
export const INSTALLING = "__user_installing";

/**
 * Whether the installation that created this record was broken off, so that the next installation completes the record.
 * A board that is online and drives no gate has been installed, though `INSTALLING` may still be set: the app was
 * closed, or the cloud busy.
 */
export const isHalfInstalled = ({ statusDictionary = {}, connected }: StoredObject) =>
  (statusDictionary[onboardingStatuses.STATUS_NAME] === onboardingStatuses.ON_BOARDING &&
    !(connected && knowsItsWay(statusDictionary))) ||
  hasNeverLearnt(statusDictionary) ||
  (statusDictionary[INSTALLING] === "1" && !connected);

type OnboardingStatus = (typeof onboardingStatuses)[keyof typeof onboardingStatuses];

/** The action that notes on a gate's record how far its installation has come. */
export const onboardingAction = (value: OnboardingStatus) =>
  ["SET_ONBOARDING_STATUS_VALUE", { mArgs: [{ name: "statusValue", value, type: "TEXT" }] }] as const;

export const keepOnboardingStatus = ({ itemId }: Pick<ObjectView, "itemId">, value: OnboardingStatus) =>
  executeAtOnce(itemId, ...onboardingAction(value));
