import { injectStore } from "@/store/appStore";
import type { AppStore } from "@/store/types";
import { addObjectAction, refreshObjectAction } from "../loading/readRecord";
import { recieve_message, ws_send_data } from "./frames";

jest.mock("../loading/readRecord");

const dispatch = jest.fn();
injectStore({ dispatch } as unknown as AppStore);

const base64 = (text: string) => `@${Buffer.from(text).toString("base64")}`;
const statusOf = (path: string, value = "on") => `p1 1 gw * status 0 ${path} ${value}`;
const event = (objectEventId: string, statusName: string, value: string) => ({
  type: "OBJECT::UPDATE::FROM::WEBSOCKET",
  payload: { objectEventId, statusName, value },
});
const connected = (value: boolean) => ({
  type: "OBJECT::UPDATE::PROPERTY::FROM::WEBSOCKET",
  payload: { objectEventId: "gw_event/io/7/", propertyName: "connected", value },
});

const channel = {};

function receive(data: unknown) {
  dispatch.mockClear();
  recieve_message({ data }, channel);
  return dispatch.mock.calls.map(([action]) => action);
}

test("frames are numbered, and each but the login says when it was sent", () => {
  jest.useFakeTimers({ now: 1_600 });
  expect(ws_send_data("login", "", "token")).toBe("p1 1 _web / login @dG9rZW4=");
  expect(ws_send_data("event", "phone", "a", undefined, "b")).toBe(
    "p1 2 phone_web phone event 2 @YQ== @Yg==",
  );
  jest.useRealTimers();
});

test.each([
  ["a plain path", statusOf("event/io/7/level", "20"), [event("gw_event/io/7/", "level", "20")]],
  ["a leading slash", statusOf("/event/io/7/level", '"20"'), [event("gw_event/io/7/", "level", "20")]],
  [
    "encoded arguments",
    statusOf(base64("event/io/7/mode"), base64("Activée")),
    [event("gw_event/io/7/", "mode", "Activée")],
  ],
  ["a trigger", "p1 1 gw * trigger 0 event/io/7/s 1\n", [event("gw_event/io/7/", "s", "1")]],
  ["a deeper log path", statusOf("event/notify/log/x/y"), [event("gw_event/notify/log/x/", "y", "on")]],
  [
    "the news that a device is gone",
    statusOf("event/io/7/present", "0"),
    [connected(false), event("gw_event/io/7/", "present", "0")],
  ],
  [
    "the news that a device is back",
    statusOf("event/io/7/present", "yes"),
    [connected(true), event("gw_event/io/7/", "present", "yes")],
  ],
])("a frame with %s is applied", (_, frame, actions) => {
  expect(receive(frame)).toEqual(actions);
});

test.each([
  ["a semicolon", `${statusOf("event/io/7/s")};`],
  ["another protocol", "p2 1 gw * status 0 event/io/7/s on"],
  ["everyone as its sender", "p1 1 * * status 0 event/io/7/s on"],
  ["another command", "p1 1 gw * command/gui/request_confirmation 0 event/io/7/s on"],
  ["no value", "p1 1 gw * status 0 event/io/7/s"],
  ["a value behind two blanks", "p1 1 gw * status 0 event/io/7/s  on"],
  ["a path outside event/", statusOf("config/io/7/s")],
  ["an event of a gateway itself", statusOf("event/system/gateway/present", "1")],
  ["a path of the log itself", statusOf("event/notify/log/s")],
  ["a traffic counter", statusOf("event/io/7/out-bytes", "5")],
  ["an argument that isn't Base64", statusOf("event/io/7/s", "@%%%")],
  ["an argument that isn't text", statusOf("event/io/7/s", "@/w==")],
  ["binary data", new ArrayBuffer(4)],
])("a frame with %s is ignored", (_, frame) => {
  expect(receive(frame)).toEqual([]);
});

test.each([
  ["12", "plain", { refreshed: [12] }],
  ["+12", "Base64", { added: [12] }],
  ["-12", "Base64", { deleted: [12] }],
  ["12", "Base64", {}],
  ["constructor", "plain", {}],
  ["-../1", "Base64", {}],
  ["+1.5", "Base64", {}],
])(
  "the reload order %s, as %s text, leads to %j",
  (order, form, { refreshed = [], added = [], deleted = [] }: Record<string, number[]>) => {
    jest.clearAllMocks();
    const token = form === "plain" ? order : base64(order);
    const actions = receive(`p1 1 gw * command/gui/reloadObject ${token}`);
    expect(actions).toEqual(deleted.map((objectId) => ({ type: "OBJECT::DELETE", payload: { objectId } })));
    expect(jest.mocked(refreshObjectAction).mock.calls.map(([id]) => id)).toEqual(refreshed);
    expect(jest.mocked(addObjectAction).mock.calls.map(([id]) => id)).toEqual(added);
  },
);

test("once the cloud has given a phone its name, the phone ignores frames for other names", () => {
  const to = (target: string) => receive(`p1 1 gw ${target} status 0 event/io/7/s on`).length;
  expect(to("someone")).toBe(1);
  receive("p1 1 gw someone name me");
  expect([to("someone"), to("me"), to("*")]).toEqual([0, 1, 1]);
  receive("p1 1 gw someone name you");
  expect(to("you")).toBe(1);
});
