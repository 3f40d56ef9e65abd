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
  ["is saved, but the answers get lost", "the new name", false, { breakOff: true }],
  ["is saved, but the answers get lost", "the new name", true, { breakOff: true }],
  ["is refused", "the old name", false, { status: 403 }],
  ["is refused", "the old name", true, { status: 403 }],
])(
  "when a new name %s, the app shows %s (with a preferred name: %s)",
  async (_, shown, isPreferred, fault) => {
    await updateUserName(DEMO.login, "Ada King");
    if (isPreferred) await setUserDefinedPreferences("name", "Ada King");
    for (const request of requests) await cloud.next({ ...request, ...fault });
    await updateUserName(DEMO.login, "Ada Byron");
    const isSaved = shown === "the new name";
    if (isSaved) expect(tell).not.toHaveBeenCalled();
    await Api.fillUserInfos();
    expect(shownName()).toBe(isSaved ? "Ada Byron" : "Ada King");
  },
);

test("a preferred name still shows while the preferences can't be read, even in a new session", async () => {
  await setUserDefinedPreferences("name", "Countess");
  await Api.fillUserInfos();
  expect(await renewSession()).toBe("renewed");
  await cloud.next({ method: "GET", path: "my/preferences", status: 503 });
  await Api.fillUserInfos();
  expect(shownName()).toBe("Countess");
});
