import { Api } from "@/cloud/Api";
import { tellFailuresWith } from "@/cloud/commands/tellCommandFailure";
import { setUserDefinedPreferences } from "@/cloud/preferences";
import { renewSession } from "@/cloud/session/renewal";
import { connectToCloud, DEMO } from "@/cloud/testing/simulatedCloud";
import { updateUserName } from "./accountOperations";

const tell = jest.fn();
let cloud: Awaited<ReturnType<typeof connectToCloud>>;

beforeEach(async () => {
  tell.mockClear();
  tellFailuresWith(tell);
  cloud = await connectToCloud();
  await Api.login(DEMO.login, DEMO.password);
});
afterEach(() => cloud.close());

const shownName = () => cloud.store.getState().user.userName;

const requests = [
  { method: "POST", path: "v2/setup" },
  { method: "PUT", path: "my/preferences" },
];

test.each([
  ["is saved though its answers get lost", { breakOff: true }, false, "Ada Byron"],
  ["is saved though its answers get lost", { breakOff: true }, true, "Ada Byron"],
  ["is refused", { status: 403 }, false, "Ada King"],
  ["is refused", { status: 403 }, true, "Ada King"],
])("a name that %s is shown as it stands: %j, preferred name: %s", async (_, fault, isPreferred, name) => {
  await updateUserName(DEMO.login, "Ada King");
  if (isPreferred) await setUserDefinedPreferences("name", "Ada King");
  for (const request of requests) await cloud.next({ ...request, ...fault });
  await updateUserName(DEMO.login, "Ada Byron");
  if (name === "Ada Byron") expect(tell).not.toHaveBeenCalled();
  await Api.fillUserInfos();
  expect(shownName()).toBe(name);
});

test("a preferred name stays while the preferences can't be read, also in a new session", async () => {
  await setUserDefinedPreferences("name", "Countess");
  await Api.fillUserInfos();
  expect(await renewSession()).toBe("renewed");
  await cloud.next({ method: "GET", path: "my/preferences", status: 503 });
  await Api.fillUserInfos();
  expect(shownName()).toBe("Countess");
});
