import { push } from "@/platform/push";
import { eventually } from "../../simulator/testing/eventually";
import { Api } from "./Api";
import { findUntoldToken, getTokenToTell, giveUpToken, payOwedToken } from "./pushToken";
import { tellNewToken } from "./session/renewal";
import { connectToCloud, DEMO } from "./testing/simulatedCloud";

/** The push service, and the phone's line to it. */
let token = 0;
let isReachable = true;

let cloud: Awaited<ReturnType<typeof connectToCloud>>;

beforeEach(async () => {
  isReachable = true;
  jest.mocked(push.getToken).mockImplementation(async () => `token-${token}`);
  jest.mocked(push.deleteToken).mockImplementation(async () => {
    if (!isReachable) throw new Error("no network");
    token += 1;
  });
  cloud = await connectToCloud();
  await Api.login(DEMO.login, DEMO.password);
});
afterEach(() => cloud.close());

/** The token that the cloud was told last. */
async function toldToken() {
  const signIns = (await cloud.log()).filter(
    ({ method, path }) => method === "POST" && path?.endsWith("login"),
  );
  return (signIns.at(-1)?.body as { deviceToken?: string } | undefined)?.deviceToken;
}

const loseSession = async () => {
  await cloud.expireSession();
  await cloud.next({ method: "POST", path: "login", status: 403, msgKey: "web_error_forbidden" });
  await Api.checkUserIsGranted();
};
const loseAnswer = async () => {
  await cloud.next({ method: "POST", path: "login", breakOff: true });
  await Api.login(DEMO.login, DEMO.password);
  const told = await toldToken();
  await eventually(async () => expect(told).not.toBe(`token-${token}`));
};
const deleteAccount = async () => {
  await Api.askDeleteAccountCode();
  await Api.deleteAccount({ userCode: await cloud.mailedCode() }, () => true);
};

test.each([
  ["signs out", () => Api.logout()],
  ["is refused", loseSession],
  ["deletes it", deleteAccount],
  ["chooses another one", () => Api.login("second@kyvo.test", DEMO.password)],
  ["waits in vain for the answer that would let him in", loseAnswer],
])("an account can't reach the phone any more once its user %s", async (_, end) => {
  const told = await toldToken();
  expect(told).toBe(`token-${token}`);
  await end();
  await eventually(async () => expect(`token-${token}`).not.toBe(told));
  // Whoever is signed in now is reached.
  if (cloud.store.getState().user.loggedIn) expect(await toldToken()).toBe(`token-${token}`);
});

test("a token that an account took along without a network dies at the next chance", async () => {
  isReachable = false;
  const told = await toldToken();
  await Api.logout();
  await payOwedToken();
  isReachable = true;
  await payOwedToken();
  expect(`token-${token}`).not.toBe(told);
});

const signIn = () => Api.login(DEMO.login, DEMO.password);
const replaceToken = async () => {
  token += 1;
};
/** The phone knows its session, and returns to it. */
const failToSignIn = async () => {
  await cloud.next({ method: "POST", path: "login", drop: true });
  await signIn();
  await eventually(async () => expect(await toldToken()).not.toBe(`token-${token}`));
};
const signInUntold = async () => {
  jest.mocked(push.getToken).mockRejectedValueOnce(new Error("no push service"));
  await signIn();
};
test.each([
  ["was replaced by the push service", replaceToken],
  ["was given up for an attempt to sign in that failed", failToSignIn],
  ["could not be had at the sign-in", signInUntold],
])("an account hears once of a token that %s", async (_, lose) => {
  await lose();
  await Api.getObjects();
  await eventually(async () => expect(await toldToken()).toBe(`token-${token}`));
  const signIns = async () =>
    (await cloud.requests()).filter((request) => request === "POST qelt/login").length;
  const before = await signIns();
  await Api.getObjects();
  await tellNewToken();
  expect(await signIns()).toBe(before);
});

test("a sign-in doesn't wait for ever for the push service", async () => {
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  jest.mocked(push.deleteToken).mockReturnValueOnce(isAnswered);
  jest.useFakeTimers();
  giveUpToken();
  const telling = getTokenToTell();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await telling).toBeUndefined();
  jest.useRealTimers();
  const untold = findUntoldToken();
  answer();
  expect(await untold).toBe(`token-${token}`);
});
