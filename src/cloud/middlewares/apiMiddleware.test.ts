import { appRefresh, plainAction } from "@/store/actions";
import { getObjects } from "../builders/reading";
import { checkUserIsGranted } from "../session/checkSession";
import { startWs } from "../session/signIn";
import { createAppStore } from "../store";

jest.mock("../builders/reading");
jest.mock("../session/checkSession");
jest.mock("../session/signIn", () => ({ startWs: jest.fn(), watchSignOut: () => () => false }));

const load = jest.mocked(getObjects);
const check = jest.mocked(checkUserIsGranted);

function signedInStore() {
  const store = createAppStore();
  store.dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true, email: "a@home.test" }));
  return store;
}

const settle = () => new Promise(setImmediate);

const refused = Promise.reject({ errCode: -12 });
refused.catch(() => undefined);

test.each<
  [
    string,
    number[],
    ReturnType<typeof checkUserIsGranted>,
    { loads: number; starts: number; needed: boolean },
  ]
>([
  ["loads", [200], Promise.resolve(true), { loads: 1, starts: 1, needed: false }],
  ["gets no answer", [-1], Promise.resolve(true), { loads: 1, starts: 0, needed: true }],
  ["fails on the server", [504], Promise.resolve(true), { loads: 1, starts: 0, needed: false }],
  ["renews its session", [401, 200], Promise.resolve(true), { loads: 2, starts: 1, needed: false }],
  ["is refused for good", [401], Promise.resolve({ errCode: 401 }), { loads: 1, starts: 0, needed: false }],
  ["has no credentials", [400], refused, { loads: 1, starts: 0, needed: false }],
  [
    "is refused in spite of a good session",
    [401, 401, 401],
    Promise.resolve(true),
    { loads: 2, starts: 0, needed: false },
  ],
])("a refresh that %s", async (_, codes, session, expected) => {
  jest.clearAllMocks();
  for (const errCode of codes) load.mockResolvedValueOnce({ errCode });
  check.mockReturnValue(session);
  const store = signedInStore();
  store.dispatch(appRefresh());
  await settle();
  expect({
    loads: load.mock.calls.length,
    starts: jest.mocked(startWs).mock.calls.length,
    needed: store.getState().app.refreshNeeded,
  }).toEqual(expected);
  load.mockReset();
});

test("nothing is loaded while nobody is signed in, and a refused load shows no longer", async () => {
  load.mockReset().mockResolvedValue({ errCode: 401 });
  check.mockResolvedValue({ errCode: 401 });
  createAppStore().dispatch(appRefresh());
  expect(load).not.toHaveBeenCalled();

  const store = signedInStore();
  store.dispatch(plainAction("OBJECTS::RELOAD", { status: true }));
  store.dispatch(appRefresh());
  await settle();
  expect(store.getState().objects.reload).toBe(false);
  load.mockReset();
});

test("refreshes at each report of a reachable internet, and keeps every report", () => {
  load.mockResolvedValue({ errCode: 504 });
  const store = signedInStore();
  const report = (isInternetReachable: boolean) =>
    store.dispatch(
      plainAction("UPDATE_CONNECTIVITY", {
        isConnected: true,
        isInternetReachable,
        type: "wifi",
        details: null,
      }),
    );
  report(true);
  report(true);
  expect(load).toHaveBeenCalledTimes(2);
  report(false);
  expect(load).toHaveBeenCalledTimes(2);
  expect(store.getState().network).toMatchObject({ type: "wifi", isInternetReachable: false });
});

test("a sign-out empties the lists before the user is gone", () => {
  const store = createAppStore();
  store.dispatch(plainAction("USER::LOGGED_IN", { loggedIn: true, email: "a@home.test" }));
  const seen: boolean[] = [];
  store.subscribe(() => seen.push(store.getState().user.loggedIn));
  store.dispatch(plainAction("USER::LOGGED_OUT", { loggedIn: false, email: "" }));
  expect(seen).toEqual([true, false]);
});
