import { Api } from "@/cloud/Api";
import { injectStore } from "@/cloud/injectedStore";
import { createAppStore } from "@/cloud/store";
import { notifications } from "@/platform/notifications";
import type { NotificationEvent } from "@/platform/notifications/types";
import { setPhoneOS } from "@/platform/phoneOS";
import { push } from "@/platform/push";
import type { PushMessage } from "@/platform/push/types";
import { createNotificationPA } from "./payload";
import { pushKindRegistry } from "./pushKinds";
import { initPushNotifications, myRootNotifeeInit } from "./pushMessages";

jest.mock("@/cloud/Api", () => ({ Api: { checkUserIsGranted: jest.fn() } }));
jest.mock("@/platform/permissions", () => ({ permissions: { request: async () => "granted" } }));
jest.mock("@/platform/push", () => ({
  push: {
    requestPermission: jest.fn(async () => true),
    getToken: async () => "token",
    onMessage: jest.fn(),
    setBackgroundHandler: jest.fn(),
  },
}));
jest.mock("@/platform/notifications", () => ({
  notifications: {
    createChannel: jest.fn(),
    display: jest.fn(),
    cancel: jest.fn(),
    setBackgroundEventHandler: jest.fn(),
  },
}));

const session = jest.mocked(Api.checkUserIsGranted);
const display = jest.mocked(notifications.display);
const message: PushMessage = { sentTime: 5, data: { channel_id: "news", title: "Hello", body: "There" } };

const inForeground = (received: PushMessage) => jest.mocked(push.onMessage).mock.lastCall?.[0](received);
const inBackground = (received: PushMessage) =>
  jest.mocked(push.setBackgroundHandler).mock.lastCall?.[0](received);
const onEvent = (event: NotificationEvent) =>
  jest.mocked(notifications.setBackgroundEventHandler).mock.lastCall?.[0](event);

function start() {
  const store = createAppStore();
  injectStore(store);
  myRootNotifeeInit();
  return () => store.getState().notificationPush;
}

beforeEach(() => {
  jest.clearAllMocks();
  session.mockResolvedValue(true);
});
afterEach(() => {
  setPhoneOS("android");
  for (const kind of Object.keys(pushKindRegistry)) delete pushKindRegistry[kind];
});

test("a message becomes one flat record on both systems", () => {
  const kind = { channelId: "news", categoryId: "news", category: "news" };
  expect(createNotificationPA(message)).toMatchObject({
    ...kind,
    title: "Hello",
    body: "There",
    sentTime: 5,
  });
  setPhoneOS("ios");
  const options = JSON.stringify({ ios: { categoryId: "news", objectId: "8" } });
  const fromIos = { data: { notifee_options: options }, notification: { title: "Hello", body: "There" } };
  expect(createNotificationPA(fromIos)).toMatchObject({
    ...kind,
    title: "Hello",
    body: "There",
    objectId: "8",
  });
});

test("messages become cards while the app is open, as their kind wants it", async () => {
  const state = start();
  await initPushNotifications();
  expect(state().token).toBe("token");
  inForeground(message);
  expect(state().list).toMatchObject([{ message: { title: "Hello" } }]);

  pushKindRegistry.news = {
    filter: (payload) => payload.title !== "Hello" && { ...payload, body: "Changed" },
  };
  inForeground(message);
  inForeground({ data: { channel_id: "news" } });
  expect(state().list).toMatchObject([{ message: { title: "Hello" } }, { message: { body: "Changed" } }]);
});

test("without permission the app takes no messages, and has no token", async () => {
  const state = start();
  jest.mocked(push.requestPermission).mockResolvedValueOnce(false);
  await initPushNotifications();
  expect(push.onMessage).not.toHaveBeenCalled();
  expect(state().token).toBe("");
});

test("messages become notifications while the app is not open", async () => {
  const state = start();
  await inBackground(message);
  expect(display).toHaveBeenLastCalledWith(
    expect.objectContaining({ channelId: "default", title: "Hello", body: "There" }),
  );
  expect(state().fromBackground).toEqual({});

  pushKindRegistry.news = { buildLocalNotification: async () => ({ title: "News!" }) };
  await inBackground(message);
  expect(display).toHaveBeenLastCalledWith({ title: "News!" });
  expect(state().fromBackground).toEqual({ title: "News!" });
});

test.each([
  ["the user is signed out", message, false],
  ["the phone shows the message itself", { notification: { title: "Hello" } }, true],
])("shows nothing when %s", async (_, received, isSignedIn) => {
  start();
  if (!isSignedIn) session.mockRejectedValue(new Error("no credentials"));
  await inBackground(received);
  expect(display).not.toHaveBeenCalled();
});

test("a pressed button closes its notification and reaches the kind", async () => {
  start();
  const onPressed = jest.fn();
  pushKindRegistry.news = { onPressed };
  const notification = { id: "n1", channelId: "news" };
  await onEvent({ type: "action", actionId: "more", notification });
  expect(notifications.cancel).toHaveBeenCalledWith("n1");
  expect(onPressed).toHaveBeenCalledWith("more", notification);
});
