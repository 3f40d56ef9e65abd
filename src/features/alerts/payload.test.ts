import { setPhoneOS } from "@/platform/phoneOS";
import { createNotificationPA, payloadOfNotification } from "./payload";

afterEach(() => setPhoneOS("android"));

test("messages on Android and on iPhones become the same flat record", () => {
  const expected = {
    channelId: "news",
    categoryId: "news",
    category: "news",
    title: "Hello",
    body: "There",
    objectId: "8",
  };
  // Only the phone itself knows whether its user has answered a call, so a message's `origin` is left out.
  const origin = "background-accept";
  const data = { channel_id: "news", title: "Hello", body: "There", objectId: "8", origin };
  expect(createNotificationPA({ sentTime: 5, data })).toEqual({
    ...expected,
    channel_id: "news",
    sentTime: 5,
  });
  expect(payloadOfNotification({ data })).not.toHaveProperty("origin");

  setPhoneOS("ios");
  const options = JSON.stringify({ ios: { categoryId: "news", objectId: "8", origin } });
  const fromIos = { data: { notifee_options: options }, notification: { title: "Hello", body: "There" } };
  expect(createNotificationPA(fromIos)).toEqual({ ...expected, title: "Hello" });
});
