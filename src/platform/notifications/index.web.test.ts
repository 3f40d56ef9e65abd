/** @jest-environment jsdom */
import { notifications } from "./index.web";

/** Browsers close a notification when another one with its tag is shown. */
class BrowserNotification {
  static permission = "granted";
  static shown = new Map<string, BrowserNotification>();
  onclose = () => {};
  private readonly tag: string;

  constructor(_: string, { tag }: { tag: string }) {
    this.tag = tag;
    const replaced = BrowserNotification.shown.get(tag);
    BrowserNotification.shown.set(tag, this);
    setTimeout(() => replaced?.onclose());
  }

  close() {
    BrowserNotification.shown.delete(this.tag);
  }
}

test("a ring's notification can be removed even after it was shown a second time", async () => {
  Object.assign(window, { Notification: BrowserNotification });
  const ring = { id: "ring-1", channel: { id: "rings", name: "Rings" } };
  await notifications.display(ring);
  await notifications.display(ring);
  await new Promise((resolve) => setTimeout(resolve));
  await notifications.cancel("ring-1");
  expect(BrowserNotification.shown.size).toBe(0);
});
