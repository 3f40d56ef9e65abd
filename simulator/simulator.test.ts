/** @jest-environment node */
import { request } from "node:http";
import { WebSocket } from "ws";
import { type Simulator, startSimulator } from "./simulator";
import { controlOf } from "./testing/control";
import { eventually } from "./testing/eventually";

const MINUTE = 60 * 1000;
const HOUR = 60 * MINUTE;

let simulator: Simulator;
let origin: string;
let control: ReturnType<typeof controlOf>;
/**
 * Sockets that tests have opened, kept here so that `afterEach` can end them even if a test fails
 * halfway.
 */
const sockets: WebSocket[] = [];

/**
 * A string goes out as it is, which lets a test send broken JSON; other bodies are encoded. The
 * answer must be JSON whatever its status, or the call throws.
 */
async function call(method: string, path: string, body?: unknown, token?: string) {
  const headers = { ...(token && { authorization: `Bearer ${token}` }) };
  const text = typeof body === "string" ? body : JSON.stringify(body);
  const response = await fetch(`${origin}${path}`, { method, headers, body: text });
  return { status: response.status, body: await response.json() };
}

/**
 * The status isn't checked. A refused sign-in yields `undefined` in spite of the declared type,
 * and the test of account activation relies on that.
 */
async function signIn(login = "demo@kyvo.test", password = "demo1234"): Promise<string> {
  return (await call("POST", "/services/qelt/login", { login, password })).body.token;
}

const objects = (method: string, path: string, token: string, body?: unknown) =>
  call(method, `/services/velta/my/objects${path}`, body, token);

const act = (id: number, token: string, ...actions: object[]) => objects("PUT", `/${id}`, token, { actions });

const idOf = async (name: string) => (await control.record(name)).id;
const setClock = (now: number) => control.call("POST", "clock", { now });

/** Signs in on the event channel and gathers what it says, arguments decoded. */
async function listen(token: string): Promise<string[]> {
  const heard: string[] = [];
  const socket = new WebSocket(`${origin.replace("http", "ws")}/ws`, "lws-mirror-protocol");
  sockets.push(socket);
  await new Promise((resolve) => socket.once("open", resolve));
  socket.on("message", (data) => {
    // The first four words of a message are skipped, the fifth is the command. Arguments that
    // begin with "@" are base64. A "status" message also loses its first argument before it is
    // stored.
    const [, , , , command, ...args] = String(data).split(" ");
    const plain = args.map((arg) => (arg[0] === "@" ? Buffer.from(arg.slice(1), "base64").toString() : arg));
    heard.push([command, ...plain.slice(command === "status" ? 1 : 0)].join(" "));
  });
  socket.send(`p1 1 _web / login @${Buffer.from(token).toString("base64")}`);
  // The first message heard follows the login, so a test that compares later messages starts at
  // index 1.
  await eventually(() => expect(heard).toHaveLength(1));
  return heard;
}

beforeAll(async () => {
  // Port 0 lets the system choose a free port, so the tests don't collide with a simulator that is
  // already running.
  simulator = await startSimulator(0);
  origin = `http://127.0.0.1:${simulator.port}`;
  control = controlOf(origin);
});

// All tests share one simulator, so what one of them changed has to be undone before the next.
beforeEach(() => control.reset());

afterEach(() => {
  // `splice(0)` empties the list while handing out its sockets, so none is ended twice.
  for (const socket of sockets.splice(0)) socket.terminate();
});

afterAll(() => simulator.close());

test("only the right password signs in, and only a valid session reads the home", async () => {
  const wrong = { login: "demo@kyvo.test", password: "demo" };
  expect(await call("POST", "/services/qelt/login", wrong)).toMatchObject({
    status: 403,
    body: { error: { msgKey: "web_error_forbidden" } },
  });
  expect((await objects("GET", "", "made-up")).status).toBe(401);

  const token = await signIn();
  expect((await objects("GET", "?all", token)).status).toBe(200);
  // The same token that was just accepted must now be refused, which shows that the session counts
  // and not the form of the token.
  await control.expireSession();
  expect((await objects("GET", "?all", token)).status).toBe(401);
});

test("a new account is activated by the mailed code, which works only once", async () => {
  const login = "new@kyvo.test";
  await call("POST", "/services/qelt/register", { login, password: "secret", userName: "" });
  // Before activation even the right password gives no token.
  expect(await signIn(login, "secret")).toBeUndefined();
  const userCode = await control.mailedCode();

  expect((await call("POST", "/services/qelt/login", { login, userCode: "0" })).body.error.msgKey).toBe(
    "invalid_code",
  );
  expect((await call("POST", "/services/qelt/login", { login, userCode })).status).toBe(200);
  // Same code, second use: the account is active by now, yet the code no longer signs in.
  expect((await call("POST", "/services/qelt/login", { login, userCode })).status).toBe(403);
  expect(await signIn(login, "secret")).toBeTruthy();
});

test("a gate opens gradually, and stays where it is stopped", async () => {
  await control.reset([{ typeName: "Borvane", name: "Gate" }]);
  const token = await signIn();
  const gate = await idOf("Gate");
  const heard = await listen(token);
  // The state is the last word of a status line, such as "opening".
  const states = () => heard.filter((line) => line.includes("/status ")).map((line) => line.split(" ").pop());
  await control.standStill();

  await act(gate, token, { name: "OPEN" });
  await control.pass(4200);
  await act(gate, token, { name: "STOP" });
  // If STOP had no effect, the gate would have gone on during this hour and a third state would
  // show up below.
  await control.pass(HOUR);
  await eventually(() => expect(states()).toEqual(["opening", "middle_50"]));
  await act(gate, token, { name: "CLOSE" });
  await control.standStill(false);
  await control.pass(HOUR);
  // The first two states were compared above, so only those that follow CLOSE are left.
  await eventually(() => expect(states().slice(2)).toEqual(["closing", "closed"]));
});

test("at a real home's pace, a group obeys one by one, and a deleted record goes later", async () => {
  const [radio, lamp] = await control.call<{ id: number }[]>("POST", "records", [
    { typeName: "KavelaPlugIn", name: "Radio" },
    { typeName: "KavelaPlugIn", name: "Lamp" },
  ]);
  // The group needs the ids of its parts, so it can be created only after they have been stored.
  const group = { typeName: "composite", name: "Plugs", components: [radio?.id, lamp?.id] };
  const [{ id }] = (await call("POST", "/_sim/records", [group])).body;
  const states = () => Promise.all(["Radio", "Lamp"].map((name) => control.statusOf(name)));
  const token = await signIn();
  await control.standStill();
  await control.pace("real");

  await act(id, token, { name: "ON" });
  await control.pass(1000);
  // One second after the order only the first plug has obeyed. Three seconds after it, both have.
  expect(await states()).toEqual(["on", "off"]);
  await control.pass(2000);
  expect(await states()).toEqual(["on", "on"]);

  await objects("DELETE", `/${id}`, token);
  // The deletion has been answered, but the record is still there until more simulated time has
  // passed.
  expect(await control.record(id)).toBeDefined();
  await control.pass(10_000);
  await expect(control.record(id)).rejects.toThrow();
});

test("an untidy cloud shows what was true before, and lets addresses expire", async () => {
  const token = await signIn();
  const bell = await idOf("Front door");
  const read = async () => (await objects("GET", `/${bell}`, token)).body.resource.name;
  await objects("PUT", `/${bell}`, token, { name: "Porch" });
  // The next reading of this object is answered with the state of 3000 ms ago, which is before the
  // new name was set.
  await control.next({ method: "GET", path: `my/objects/${bell}`, agoMs: 3000 });
  // The two readings run one after the other. The first uses up the prepared fault and shows the
  // old name, the second shows the new one.
  expect([await read(), await read()]).toEqual(["Front door", "Porch"]);

  await control.tidiness("real");
  const { body } = await call("GET", `/services/velta/my/files/${bell}`, undefined, token);
  const load = async () => (await fetch(body.resource.files[0].url)).status;
  // The same address is loaded twice, so the only difference between 200 and 403 is the hour that
  // passes in between.
  expect(await load()).toBe(200);
  await control.pass(HOUR);
  expect(await load()).toBe(403);
});

test("a record that is created or deleted is announced to its own account only", async () => {
  const heard = await listen(await signIn());
  const elsewhere = await listen(await signIn("second@kyvo.test"));
  const [{ id }] = (await call("POST", "/_sim/records", [{ typeName: "KavelaPlugIn", name: "Radio" }])).body;
  await call("DELETE", `/_sim/records/${id}`);

  await eventually(() =>
    expect(heard.slice(1)).toEqual([`command/gui/reloadObject +${id}`, `command/gui/reloadObject -${id}`]),
  );
  // Checked after the first account has heard both messages. One message is the answer to the
  // login, so nothing else has come.
  expect(elsewhere).toHaveLength(1);
});

describe("scheduler", () => {
  // A Monday, 12:00.
  const noon = new Date(2030, 2, 4, 12).getTime();
  let token: string;
  let plug: number;
  let scheduler: number;

  const argument = (name: string, value: unknown) => ({ name, value: String(value) });

  async function addScenario(): Promise<number> {
    const scriptActions = [{ type: "call", objectId: String(plug), action: "ON", mArgs: [], oArgs: [] }];
    // The name is stored with "/" while the tasks below say "tas 1 a", so a search by name has to
    // translate the blanks.
    const scenario = { typeName: "Associations", realName: "tas/1/a", name: "tas/1/a", scriptActions };
    return (await objects("POST", "", token, scenario)).body.resource.id;
  }

  async function findTask(name: string) {
    const { body } = await call("GET", `/services/velta/my/search?byName=${name}&all`, undefined, token);
    // `undefined` if no task has this name, which the tests use to see that a task has gone.
    return body.resource.objects[0]?.resource;
  }

  beforeEach(async () => {
    await setClock(noon);
    token = await signIn();
    plug = await idOf("Television");
    scheduler = await idOf("Scheduler");
  });

  // `due` counts hours from Monday noon. Days 3 and 4 are Tuesday and Wednesday, so 07:30 on
  // Tuesday is 19.5 hours away. `stays` tells whether the record outlives its run: a weekly task
  // does, while a single date or a delay is removed.
  test.each([
    { what: "on chosen days", date: "00 30 07 ?  * 3,4", due: 19.5, stays: true },
    { what: "once at a date", date: "20300304140000", due: 2, stays: false },
    { what: "after a delay", date: "+1h30m", due: 1.5, stays: false },
  ])("runs a scenario $what", async ({ date, due, stays }) => {
    const mArgs = [argument("date", date), argument("scenarioname", "tas 1 a")];
    const scenario = argument("scenario", await addScenario());
    await act(scheduler, token, {
      name: "SCHEDULE",
      mArgs: [...mArgs, scenario],
      oArgs: [argument("taskname", "t1")],
    });

    // The plug is looked at one minute before and one minute after the due time, which pins the
    // run to a span of two minutes.
    await setClock(noon + due * HOUR - MINUTE);
    expect(await control.statusOf(plug)).toBe("off");
    // A delay began when the order came, which was after noon.
    await setClock(noon + due * HOUR + MINUTE);
    await eventually(async () => expect(await control.statusOf(plug)).toBe("on"));
    await eventually(async () => expect(Boolean(await findTask("t1"))).toBe(stays));
  });

  test("reports the time at which a delay ends, and refuses a second task of the same name", async () => {
    const mArgs = [argument("date", "+1h30m"), argument("scenarioname", "tas 1 a")];
    const start = () =>
      act(scheduler, token, { name: "SCHEDULE", mArgs, oArgs: [argument("taskname", "t1")] });
    expect((await start()).status).toBe(200);
    // Noon plus 1h30m. The seconds are left open because the delay starts when the task is
    // created, a little after the clock was set.
    expect(await control.statusOf("t1", "Trigger_time")).toMatch(/^13:30/);
    // The name alone makes it a twin, though the first task has not run yet.
    expect((await start()).body.error.msgKey).toBe("object_exists");
  });

  test("runs a scenario half an hour before sunset", async () => {
    await addScenario();
    const weather = await idOf("Lyon");
    // Without a reported sunset the task has no next time, so the weather record must tell one.
    await control.report(weather, "sunset", "18:00");
    const mArgs = [argument("event", "sunset"), argument("offset", -30), argument("days", "2")];
    await act(weather, token, {
      name: "SCHEDULE",
      mArgs: [...mArgs, argument("scenarioName", "tas 1 a")],
      oArgs: [argument("taskName", "t1")],
    });
    // 18:00 less 30 minutes is 17:30. 5.4 hours after noon is 17:24, when nothing may have
    // happened; 5.6 hours is 17:36. Day 2 is Monday, the day the clock was set to.
    await setClock(noon + 5.4 * HOUR);
    expect(await control.statusOf(plug)).toBe("off");
    await setClock(noon + 5.6 * HOUR);
    expect(await control.statusOf(plug)).toBe("on");
  });

  test("runs heating slots, unless they are deactivated", async () => {
    const slot = (time: string, action: string) => ({
      name: "SCHEDULE",
      mArgs: [
        argument("date", `0 0 ${time} ? * 2,3,4,5,6,7,1`),
        argument("objectId", plug),
        argument("action", action),
      ],
      oArgs: [argument("taskname", `slot${time}`)],
    });
    await act(scheduler, token, slot("14", "ON"), slot("16", "OFF"));
    await objects("PUT", `/${(await findTask("slot16")).id}`, token, { flags: { deactivated: true } });

    // At 17:00 both slots have passed. The plug is still on only because the deactivated slot of
    // 16:00 didn't switch it off.
    await setClock(noon + 5 * HOUR);
    expect(await control.statusOf(plug)).toBe("on");
  });
});

test("a held change is made only when it is let go; a held reading tells the state from when it came", async () => {
  const token = await signIn();
  const id = await idOf("Kitchen lights");
  await control.next({ method: "PUT", path: "my/objects/*", hold: "order" });
  await control.next({ method: "GET", path: `my/objects/${id}`, hold: "reading" });
  // Neither call is awaited here: they can't finish until they are let go, so waiting for them now
  // would block the test for good.
  const [order, reading] = [
    objects("PUT", `/${id}`, token, { name: "Lamps" }),
    objects("GET", `/${id}`, token),
  ];
  await control.untilHeld("order");
  await control.untilHeld("reading");
  // An order waits before it is carried out, so the record still has its old name.
  expect((await control.record(id)).name).toBe("Kitchen lights");

  await control.letGo("order");
  await order;
  expect((await control.record(id)).name).toBe("Lamps");
  await control.letGo("reading");
  // A reading is answered first and then held. Its content dates from before the order was let go,
  // although it arrives after the name has changed.
  expect((await reading).body.resource.name).toBe("Kitchen lights");
});

test("an answer can break off in the middle, though the order was carried out", async () => {
  const id = await idOf("Kitchen lights");
  await control.next({ method: "PUT", path: "my/objects/*", breakOff: true });
  // Node's word for a body that ends too early, after the headers arrived.
  await expect(objects("PUT", `/${id}`, await signIn(), { name: "Lamps" })).rejects.toThrow("terminated");
  // The caller saw a failure, but the record has the new name. An app can't conclude from a broken
  // answer that nothing was changed.
  expect((await control.record(id)).name).toBe("Lamps");
});

test.each(["/_ble/central", "/_phone"])("a broken message to %s does no harm", async (path) => {
  const socket = new WebSocket(`${origin.replace("http", "ws")}${path}`);
  sockets.push(socket);
  await new Promise((resolve) => socket.once("open", resolve));
  // Three kinds of bad message: incomplete JSON, valid JSON that is no object, and a call named
  // like a property that every plain object inherits, which a careless lookup would find.
  for (const text of ["{", "null", '{"call":"constructor"}']) socket.send(text);
  // Frames are handled in order, so the pong shows that the server has got past the three messages
  // and still answers.
  socket.ping();
  await new Promise((resolve) => socket.once("pong", resolve));
  expect(socket.readyState).toBe(WebSocket.OPEN);
});

test.each([
  { what: "another site's page", headers: { origin: "https://elsewhere.test" }, status: 403 },
  { what: "a page under a foreign host name", headers: { host: "rebound.test" }, status: 403 },
  { what: "the phone page", headers: { origin: "http://localhost:8321" }, status: 200 },
])("$what gets $status when it resets the home", async ({ headers, status }) => {
  // `request` from node:http sends the given `origin` and `host` headers as they are. The promise
  // resolves to the response object itself, hence `statusCode` below.
  const answered = await new Promise((resolve, reject) => {
    const asked = request(`${origin}/_sim/reset`, { method: "POST", headers }, resolve);
    asked.on("error", reject).end();
  });
  expect(answered).toMatchObject({ statusCode: status });
});

// Each row holds the method, path, body, expected status, and a piece of text that the error must
// contain. The body "{" goes out as broken JSON, because `call` doesn't encode strings.
test.each([
  ["GET", "/services/velta/my/horses", undefined, 404, "my/horses"],
  ["POST", "/_sim/dance", {}, 404, "/_sim/dance"],
  ["POST", "/_sim/reset", { home: "castle" }, 400, "castle"],
  ["POST", "/_sim/reset", { home: [{ name: "no type" }] }, 400, "no type"],
  ["POST", "/_sim/socket", { do: "jump" }, 400, "jump"],
  ["POST", "/_sim/status", { id: 0, name: "status", value: "on" }, 404, "record 0"],
  ["POST", "/_sim/clock", { now: "soon" }, 400, "soon"],
  ["POST", "/_sim/next", "{", 400, "{"],
  ["POST", "/_sim/next", { path: "/my/objects", delay: 5 }, 400, "delay"],
  ["POST", "/_sim/next", { path: "/my/objects", times: "often" }, 400, "often"],
])("%s %s with %j is refused, and the answer says why", async (method, path, body, status, named) => {
  const answer = await call(method, path, body, await signIn());
  expect(answer.status).toBe(status);
  expect(answer.body.error.text).toContain(named);
  // The home must still have records: a refused reset may not have emptied it first.
  expect((await call("GET", "/_sim/records")).body.length).toBeGreaterThan(0);
});
