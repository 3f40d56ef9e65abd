import { storage } from "@/platform/storage";
import { plainAction } from "@/store/actions";
import { Api } from "./Api";
import { post } from "./accountService";
import { executeAtOnce } from "./commands/sendOnce";
import { setServer } from "./credentials";
import { http } from "./http";
import * as objectService from "./objectService";
import { createAppStore } from "./store";

const SERVER = "https://home.test";
const fetchMock = jest.fn();

function answerText(status: number, text: string) {
  fetchMock.mockResolvedValue({ status, headers: new Map(), text: async () => text });
}

function answer(status: number, body: unknown) {
  answerText(status, JSON.stringify(body));
}

beforeEach(async () => {
  Object.assign(globalThis, { fetch: fetchMock });
  const store = createAppStore();
  Api.injectStore(store);
  store.dispatch(plainAction("directToken", { s2_token: "secret" }));
  await setServer(SERVER);
  fetchMock.mockReset();
  answer(200, {});
});
afterEach(() => jest.useRealTimers());

test.each<[string, () => Promise<unknown>, boolean]>([
  ["a device call", () => objectService.get("object", 12), true],
  ["a sign-in", () => post("login", { login: "a@b.c", password: "p" }), false],
  ["a sign-in with an identity", () => post("login", { tokenIssuer: "google", tokenValue: "t" }), false],
  ["a new password", () => post("setup", { login: "a@b.c", newPassword: "p" }), true],
  ["a change of name", () => post("setup", { login: "a@b.c", action: "update_username" }), true],
  [
    "an update of a password without one",
    () => post("setup", { login: "a", action: "update_password" }),
    false,
  ],
  ["a file of the chosen server", () => Api.getExternalFile(`${SERVER}/manual.json`), true],
  ["a foreign address", () => Api.getExternalFile("https://home.test.evil/manual.json"), false],
  ["the chosen host on another port", () => Api.getExternalFile(`${SERVER}:81/manual.json`), false],
  ["the default server when another is chosen", () => Api.getStaticFile("places.json"), false],
])("%s carries the session token only where it belongs", async (_, call, isExpected) => {
  await call();
  const { headers } = fetchMock.mock.calls[0][1];
  expect(headers.Authorization).toBe(isExpected ? "Bearer secret" : undefined);
});

const noAnswer = () => fetchMock.mockRejectedValue(new TypeError("Network request failed"));
const add = () => objectService.add("object", {});
const update = () => objectService.update("object", 1, {});
const get = () => objectService.get("object");
const signIn = () => post("login", {});

test.each<[string, () => Promise<unknown>, () => void, unknown]>([
  ["a creation that is answered 201", add, () => answer(201, {}), false],
  [
    "a refused creation",
    add,
    () => answer(400, { error: { msgKey: "object_exists" } }),
    { errCode: 400, errMsg: "object_exists" },
  ],
  [
    "an unexplained refusal",
    add,
    () => answer(400, null),
    { errCode: 400, errMsg: "pb with data.error.msgKey" },
  ],
  ["a creation without network", add, noAnswer, { errCode: -1, errMsg: "" }],
  ["an update without network", update, noAnswer, { errCode: -1 }],
  ["a read that fails", get, () => answer(503, "down"), { errCode: 503 }],
  ["a read that breaks off", get, () => answerText(200, '[{"id":1'), { errCode: -1 }],
  [
    "an update that a filter's page answers",
    update,
    () => answerText(200, "\n<!doctype html>"),
    { errCode: -1 },
  ],
  ["a read that a page refuses", get, () => answerText(404, "<h1>Gone</h1>"), { errCode: 404 }],
  [
    "an update that is answered by nothing",
    update,
    () => answerText(200, ""),
    expect.objectContaining({ errCode: 200 }),
  ],
  ["an account call without network", signIn, noAnswer, { errCode: -1, errMsg: "undefined error" }],
  [
    "a refused account call",
    signIn,
    () => answer(403, { error: { msgKey: "invalid_code" } }),
    { errCode: 403, errMsg: "invalid_code" },
  ],
])("%s has its own result", async (_, call, prepare, result) => {
  prepare();
  expect(await call()).toEqual(result);
});

test("a phone that can't say which server it talks to gets a failure, not an exception", async () => {
  jest.spyOn(storage, "get").mockRejectedValue(new Error("disk full"));
  expect(await Promise.all([executeAtOnce(1, "GATE"), signIn()])).toMatchObject([
    { errCode: -1 },
    { errCode: -1 },
  ]);
  jest.restoreAllMocks();
});

test.each([
  ["http://192.168.1.9:8080/manual.json", "http://192.168.1.9:8080/manual.json"],
  ["http://192.168.1.9/manual.json", "https://192.168.1.9/manual.json"],
])("plain HTTP leads to the chosen server alone: %s is read from %s", async (address, read) => {
  await setServer("http://192.168.1.9:8080");
  await Api.getExternalFile(address);
  expect(fetchMock.mock.calls[0][0]).toBe(read);
});

const staySilent = () =>
  fetchMock.mockImplementation(
    (_url, { signal }) =>
      new Promise((_, reject) => signal.addEventListener("abort", () => reject(new Error()))),
  );

test("a gate isn't opened when nobody waits for it any more", async () => {
  jest.useFakeTimers();
  staySilent();
  const silent = executeAtOnce(1, "GATE");
  await jest.advanceTimersByTimeAsync(11_000);
  expect(await silent).toEqual({ errCode: -1 });

  http.recoverWith(() => new Promise((resolve) => setTimeout(resolve, 11_000, "renewed")));
  answer(401, {});
  fetchMock.mockClear();
  const refused = executeAtOnce(1, "GATE");
  await jest.advanceTimersByTimeAsync(11_000);
  expect(fetchMock).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(4000);
  expect(await refused).toEqual({ errCode: -1 });
  fetchMock.mockClear();

  http.recoverWith(async () => "renewed");
  expect(await Api.executeAction(1, "OPEN", {}, 1000, () => false)).toMatchObject({ errCode: 401 });
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test("only an account call tells a time-out from a missing network", async () => {
  jest.useFakeTimers();
  staySilent();
  const results = Promise.all([post("login", {}), get()]);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await results).toEqual([{ errCode: 504, errMsg: "undefined error" }, { errCode: -1 }]);
});

test.each<[string, () => Promise<unknown>]>([
  ["velta/my/objects?all", () => objectService.get("object", undefined, "all")],
  ["velta/my/search?byName=salt%20%26%20pepper&all", () => Api.getByName("salt & pepper")],
  ["velta/ass/authorization", () => objectService.update("ass/authorization", undefined, {})],
  ["velta/my/preferences", () => objectService.update("preferences", 5, [])],
  ["velta/server/turn", () => Api.getTurnInfos()],
  ["qelt/v2/setup", () => post("setup", {})],
  ["qelt/login", () => post("login", {})],
])("asks for %s", async (path, call) => {
  await call();
  expect(fetchMock.mock.calls[0][0]).toBe(`${SERVER}/services/${path}`);
});
