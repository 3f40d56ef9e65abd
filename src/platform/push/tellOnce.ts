import type { PushMessage } from "./types";

type Way = "for the app" | "to be shown";

/** The longest time between the two arrivals of one message, in milliseconds. */
const TOGETHER = 10_000;

/** Returns what the cloud wrote, its fields sorted. Nothing else is the same in both arrivals of a message. */
function contentOf({ data: { notifee_options: options = "" } = {} }: PushMessage): string {
  try {
    const fields = Object.entries(JSON.parse(options).ios);
    return JSON.stringify(fields.sort(([one], [other]) => one.localeCompare(other)));
  } catch {
    return options;
  }
}

/**
 * An iPhone tells the app of a message in one of two ways or in both, depending on how the cloud sent it. The listener
 * hears of each message once. Two messages with the same content still count as two.
 */
export function tellOnce(listener: (message: PushMessage) => void) {
  let told: { way: Way; content: string; at: number }[] = [];
  return (way: Way, message: PushMessage) => {
    const at = Date.now();
    const content = contentOf(message);
    told = told.filter((other) => at - other.at < TOGETHER);
    const twin = told.find((other) => other.way !== way && other.content === content);
    if (twin) {
      told.splice(told.indexOf(twin), 1);
      return;
    }
    told.push({ way, content, at });
    listener(message);
  };
}
