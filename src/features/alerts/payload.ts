import { phoneOS } from "@/platform/phoneOS";
import type { PushMessage } from "@/platform/push/types";
import type { PushPayload } from "@/store/state";

/** A push message as one flat record: the server's fields beside the message's own. */
export interface NotificationPA extends PushPayload {
  /** Names the kind of alert. */
  channelId?: string;
  categoryId?: string;
  category?: string;
  title?: string;
  body?: string;
  /** Address of a picture. */
  picture?: string;
  /** Id of the device that the alert is about. */
  objectId?: string;
  errorId?: string;
  /** Milliseconds since the epoch. */
  sentTime?: number;
  notification?: PushMessage["notification"];
}

/** On iOS the server's fields come inside the options of the notification library. */
function iosFields({ notifee_options: options }: Record<string, string>): Record<string, string> {
  try {
    return JSON.parse(options ?? "{}").ios ?? {};
  } catch {
    return {};
  }
}

export function createNotificationPA({ data = {}, ...message }: PushMessage): NotificationPA {
  if (phoneOS() === "ios") {
    const fields = iosFields(data);
    const { notification, ...rest } = message;
    const kind = fields.categoryId;
    return { ...fields, ...notification, ...rest, channelId: kind, categoryId: kind, category: kind };
  }
  const kind = data.channel_id;
  return { ...data, ...message, channelId: kind, categoryId: kind, category: kind };
}
