import { device } from "@/platform/device";
import { push } from "@/platform/push";
import { objectDelete } from "@/store/actions";
import { getObjectsByTypeName } from "@/store/selectors";
import { eventually } from "../../simulator/testing/eventually";
import { Api } from "./Api";
import { setServer } from "./credentials";
import { deleteOwedToken, findUntoldToken, getTokenToTell, giveUpToken } from "./pushToken";
import { tellNewToken, whenAccountIsFull } from "./session/tellNewToken";
import { connectToCloud, DEMO } from "./testing/simulatedCloud";

/** The number in the phone's present push token, and whether the phone reaches the push service. */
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
  ["is refused a new session", loseSession],
  ["deletes the account", deleteAccount],
  ["signs in to another account", () => Api.login("second@kyvo.test", DEMO.password)],
  ["gets no answer to a sign-in", loseAnswer],
])("the push token that the account knows becomes invalid when its user %s", async (_, end) => {
  const told = await toldToken();
  expect(told).toBe(`token-${token}`);
  await end();
  await eventually(async () => expect(`token-${token}`).not.toBe(told));
  // Whoever is signed in now is reached.
  if (cloud.store.getState().user.loggedIn) expect(await toldToken()).toBe(`token-${token}`);
});

test("a push token that couldn't be deleted at the sign-out is deleted once there is a network", async () => {
  isReachable = false;
  const told = await toldToken();
  await Api.logout();
  await deleteOwedToken();
  isReachable = true;
  await deleteOwedToken();
  expect(`token-${token}`).not.toBe(told);
});

const signIn = () => Api.login(DEMO.login, DEMO.password);
const replaceToken = async () => {
  token += 1;
};
/** The phone still has its session, and goes on in it. */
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
  ["the push service has replaced the old one", replaceToken],
  ["a failed sign-in has made the old one invalid", failToSignIn],
  ["a sign-in without a token", signInUntold],
])("the phone tells the cloud its new push token exactly once after %s", async (_, lose) => {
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

test("a phone tells an account its push token only after it has deleted the previous account's token", async () => {
  const told = await toldToken();
  isReachable = false;
  await Api.login("second@kyvo.test", DEMO.password);
  expect(await toldToken()).toBeUndefined();
  isReachable = true;
  await tellNewToken();
  expect(await toldToken()).toBe(`token-${token}`);
  expect(await toldToken()).not.toBe(told);
});

test("a user is told if the account has too many phones; this phone joins as soon as there is room", async () => {
  jest.spyOn(device, "uniqueId").mockResolvedValue("another-phone");
  await Api.logout();
  await setServer(cloud.address);
  const others = (await cloud.records()).filter(({ typeName }) => typeName === "Mobile");
  const phones = Array(20 - others.length).fill({ typeName: "Mobile", name: "Phone" });
  await cloud.call("POST", "records", phones);
  const tell = jest.fn();
  whenAccountIsFull(tell);
  await Api.recoverPassword(DEMO.login);
  expect(await Api.reinitPassword(DEMO.login, await cloud.mailedCode(), "new-password")).toEqual({
    errCode: 200,
  });
  await Api.getObjects();
  await eventually(async () => expect(tell).toHaveBeenCalledTimes(1));
  const isKnown = async () => (await cloud.records()).some(({ realName }) => realName === "another-phone");
  const [phone = 0] = getObjectsByTypeName(cloud.store.getState(), "Mobile");
  expect(await isKnown()).toBe(false);
  await Api.deleteObject(phone);
  cloud.store.dispatch(objectDelete(phone));
  await eventually(async () => expect(await isKnown()).toBe(true));
  expect(tell).toHaveBeenCalledTimes(1);
});

test("a sign-in waits for the push service for five seconds at most; the token can be told later", async () => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  jest.mocked(push.deleteToken).mockReturnValueOnce(answered);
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
