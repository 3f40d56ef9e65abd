import type { ComponentType } from "react";
import { findEntry } from "@/config/findEntry";
import type { LocalNotification } from "@/platform/notifications/types";
import type { PushEntry } from "@/store/state";
import type { NotificationPA } from "./payload";

export interface AlertWatchProps extends PushEntry {
  onOver: (timestamp: number) => void;
}

/** How one kind of alert differs from a plain message. */
export interface PushKindHandler {
  /** Tells the phone about the kind's channels and buttons. */
  initCategories?(): Promise<void>;
  /**
   * Returns what the open app shows, or false. It may wait for another message that belongs to this one. A notification
   * that the user has pressed comes here, too: with the title and the body that it was shown with.
   */
  filter?(payload: NotificationPA): NotificationPA | false | Promise<NotificationPA | false>;
  /**
   * Stands beside each alert in the open app, draws nothing, and removes the alert once its cause is gone. The alert may
   * come before the device's own report of the cause: what isn't reported yet isn't gone.
   */
  Watch?: ComponentType<AlertWatchProps>;
  /** What the phone shows while the app isn't open; `undefined` for a message that only withdraws another one. */
  buildLocalNotification?(payload: NotificationPA): Promise<LocalNotification | undefined>;
  /** Called just before the phone shows the notification. Returns whether it is outdated: a ring may have ended. */
  isPast?(payload: NotificationPA): boolean;
  /** A button of the notification was pressed. */
  onPressed?(actionId: string, payload: NotificationPA): void | Promise<void>;
  /** Opens what the notification is about, once the dashboard is ready. */
  execute?(notification: NotificationPA): void;
}

/** Kinds of alerts by the channel that their messages name. Messages of any other channel are shown as they come. */
export const pushKindRegistry: Record<string, PushKindHandler> = {};

export const fillPushKinds = (kinds: Record<string, PushKindHandler>) =>
  Object.assign(pushKindRegistry, kinds);

export const pushKindOf = (channelId: string | undefined) => findEntry(pushKindRegistry, channelId);

export async function setPushNotificationCategories(): Promise<void> {
  // Several channels may share a kind.
  for (const kind of new Set(Object.values(pushKindRegistry))) await kind.initCategories?.();
}
