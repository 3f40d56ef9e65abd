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

test("of the stored credentials, the chosen server's password is used first, then Google's, then Apple's", async () => {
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

test("when the secure store fails, no credentials are read, and the session keeps its token", async () => {
  await setUserCredentials("a@b.c", "password", "session");
  const get = jest.spyOn(secureStorage, "get").mockRejectedValue(new Error("locked"));
  expect(await read()).toEqual({ error: "Keychain couldn't be accessed! in Kyvo" });
  expect(store.getState().user.s2_token).toBe("session");
  get.mockRestore();
});

test("a new installation on an iPhone forgets what the last one has left in the keychain", async () => {
  setPhoneOS("ios");
  await setUserCredentials("a@b.c", "password", "session");
  expect(await read()).toEqual({ error: "newly installed" });
  expect(await read()).toEqual({ error: "No credentials stored" });
});

test("a tester option can be set twice and removed twice", async () => {
  for (const isOn of [true, true, false, false]) {
    await setStoredTesterOption("addDevObjects", isOn);
    expect(await getStoredTesterOptions()).toEqual(isOn ? { addDevObjects: true } : {});
  }
});
