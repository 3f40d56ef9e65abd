import { setPhoneOS } from "@/platform/phoneOS";
import { createNotificationPA } from "./payload";

afterEach(() => setPhoneOS("android"));

test("a message becomes one flat record on both systems", () => {
  const expected = {
    channelId: "news",
    categoryId: "news",
    category: "news",
    title: "Hello",
    body: "There",
    objectId: "8",
  };
  const data = { channel_id: "news", title: "Hello", body: "There", objectId: "8" };
  expect(createNotificationPA({ sentTime: 5, data })).toMatchObject({ ...expected, sentTime: 5 });

  setPhoneOS("ios");
  const options = JSON.stringify({ ios: { categoryId: "news", objectId: "8" } });
  const fromIos = { data: { notifee_options: options }, notification: { title: "Hello", body: "There" } };
  expect(createNotificationPA(fromIos)).toMatchObject(expected);
});
