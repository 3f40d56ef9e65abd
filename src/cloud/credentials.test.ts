import { setPhoneOS } from "@/platform/phoneOS";
import { secureStorage } from "@/platform/secureStorage";
import {
  deleteUserCredentials,
  getStoredTesterOptions,
  getUserCredentials,
  setSecureKey,
  setServer,
  setStoredTesterOption,
  setUserCredentials,
} from "./credentials";
import { createAppStore } from "./store";

const store = createAppStore();
const read = () => getUserCredentials(store);

beforeEach(deleteUserCredentials);
afterEach(() => setPhoneOS("android"));

test("the password belongs to its server, then come Google's and Apple's identities", async () => {
  await setSecureKey("apple", JSON.stringify({ token_id: "apple-token" }));
  expect(await read()).toEqual({ login: "apple", tokenValue: "apple-token", tokenIssuer: "apple-signin" });
  await setSecureKey("google", "google-token");
  expect(await read()).toEqual({ login: "google", tokenValue: "google-token", tokenIssuer: "google" });
  await setUserCredentials("a@b.c", "password", "session");
  expect(await read()).toEqual({ login: "a@b.c", password: "password", token: "session" });
  expect(store.getState().user.s2_token).toBe("session");
  await setServer("https://other.test");
  expect(await read()).toMatchObject({ login: "google" });
});

test("a secure store that fails gives neither credentials nor a token", async () => {
  await setUserCredentials("a@b.c", "password", "session");
  const get = jest.spyOn(secureStorage, "get").mockRejectedValue(new Error("locked"));
  expect(await read()).toEqual({ error: "Keychain couldn't be accessed! in Kyvo" });
  expect(store.getState().user.s2_token).toBe("session");
  get.mockRestore();
});

test("a new installation on iOS forgets what its predecessor left in the keychain", async () => {
  setPhoneOS("ios");
  await setUserCredentials("a@b.c", "password", "session");
  expect(await read()).toEqual({ error: "newly installed" });
  expect(await read()).toEqual({ error: "No credentials stored" });
});

test("tester options are set and removed, however often", async () => {
  for (const isOn of [true, true, false, false]) {
    await setStoredTesterOption("addDevObjects", isOn);
    expect(await getStoredTesterOptions()).toEqual(isOn ? { addDevObjects: true } : {});
  }
});
