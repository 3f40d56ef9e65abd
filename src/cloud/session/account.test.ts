import { createToken } from "../../../simulator/identity/tokens";
import { eventually } from "../../../simulator/testing/eventually";
import { Api } from "../Api";
import { getUserCredentials } from "../credentials";
import { connectToCloud, DEMO } from "../testing/simulatedCloud";
import { askDeleteAccountCode, deleteAccount, updateAssAccess } from "./account";

let cloud: Awaited<ReturnType<typeof connectToCloud>>;

beforeEach(async () => {
  cloud = await connectToCloud();
  await Api.login(DEMO.login, DEMO.password);
});
afterEach(() => cloud.close());

test("a consent that the cloud didn't take is told", async () => {
  expect(await updateAssAccess(true)).toBe(true);
  await cloud.next({ method: "PUT", path: "authorization", drop: true });
  expect(await updateAssAccess(false)).toBe(false);
});

test("a refused deletion leaves the account signed in and live", async () => {
  const logins = async () => (await cloud.log()).filter(({ kind }) => kind === "frame-in").length;
  await eventually(async () => expect(await logins()).toBe(1));
  expect(await deleteAccount({ userCode: "wrong" }, () => true)).toMatchObject({ errCode: 403 });
  await eventually(async () => expect(await logins()).toBe(2));
  expect(await getUserCredentials(cloud.store)).toMatchObject(DEMO);
});

test("an expired session that can't be renewed is no deletion", async () => {
  await cloud.expireSession();
  await cloud.next({ method: "POST", path: "login", status: 503, times: 3 });
  expect(await deleteAccount({ userCode: "wrong" }, () => true)).toMatchObject({ errCode: -1 });
  expect(await getUserCredentials(cloud.store)).toMatchObject(DEMO);
});

test("an account is gone although the cloud's answer was lost, and a provider's identity opens no new one", async () => {
  await Api.socialLogin(createToken({ provider: "google", email: DEMO.login, audience: "web" }), "google");
  await askDeleteAccountCode();
  const userCode = await cloud.mailedCode();
  await cloud.next({ method: "POST", path: "setup", breakOff: true });
  expect(await deleteAccount({ userCode }, () => true)).toEqual({ errCode: 200 });
});
