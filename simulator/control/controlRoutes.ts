/*
 * Builds the table of routes by which tests and the phone page steer the simulation. Handlers work
 * on one shared set of simulated objects, so what one call changes, such as a board's script, is
 * there for the next call. Each handler checks its input first, then changes the world or reads
 * from it, and returns a plain value as the answer. Bad input ends in a thrown Refusal, which
 * carries the HTTP status, a code and a readable text.
 */
import type { Boards } from "../boards/central";
import { networks } from "../boards/wifi";
import type { EventChannel } from "../cloud/eventChannel";
import type { Seed } from "../homes/builder";
import { furnish } from "../homes/furnish";
import { type Call, fieldsOf, type Route } from "../http/call";
import type { Faults } from "../http/faults";
import type { PhoneLine } from "../phoneLine";
import type { BoardScript } from "../protocol/bluetooth";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";
import { cloudControls } from "./cloudControls";
import { homeControls } from "./homeControls";
import { knownFieldsOf } from "./lookUp";

interface Simulated {
  world: World;
  channel: EventChannel;
  faults: Faults;
  boards: Boards;
  phoneLine: PhoneLine;
}

function reset({ world, channel, faults, boards }: Simulated, call: Call) {
  // A call without a body, and one with a body that lacks "home", both hand `undefined` to
  // `furnish`. The fields are checked before anything is cleared, so a misspelt one leaves the
  // world as it was.
  const { home } = call.body === undefined ? {} : knownFieldsOf(call, { home: ["text", "list"] });
  furnish(world, home as string | Seed[] | undefined);
  faults.clear();
  boards.reset();
  // Comes before `close`, because phones that reconnect at once would otherwise still be refused.
  channel.refuse(false);
  // The phones reconnect, and read the fresh home.
  channel.close();
  return {};
}

function boardNamed(boards: Boards, { name = "" }: Call["params"]): string {
  const names = boards.list().map((board) => board.name);
  // A missing name has become "", so it takes the same way as an unknown one and gets the list of
  // names that exist.
  if (names.includes(name)) return name;
  const text = `There is no board "${name}"; there are "${names.join('", "')}".`;
  throw new Refusal(404, "unknown_board", text);
}

/** What was read from a board and written to it. */
function boardTalk({ world, boards }: Simulated, { params }: Call) {
  const name = boardNamed(boards, params);
  return world.journal.since(0).filter(({ board }) => board === name);
}

function scriptBoard({ world, boards }: Simulated, call: Call) {
  const name = boardNamed(boards, call.params);
  const script = knownFieldsOf(call, {
    values: "record",
    words: "record",
    rssi: "number",
    reachable: "boolean",
    refusesConnection: "boolean",
    failing: "list",
    next: "list",
    travelTime: "number",
    dropLink: "boolean",
    reactions: "record",
    perform: "record",
    deed: "text",
  }) as BoardScript;
  // Holds begin before the board has the script, so a step can't come up while the hold it names
  // doesn't exist yet.
  for (const { hold } of script.next ?? []) if (hold) world.holds.begin(hold);
  boards.setScript(name, script);
  return {};
}

function push(phoneLine: PhoneLine, call: Call) {
  // `knownFieldsOf` treats each field as optional, so the one required field is checked here. Data
  // of a wrong kind, such as a text, passes this line and is refused by the next.
  if (!fieldsOf(call).data) throw new Refusal(400, "invalid_field", 'A push message needs "data", a record.');
  phoneLine.push(knownFieldsOf(call, { data: "record", notification: "record", sentTime: "number" }));
  return {};
}

async function drawCode(call: Call) {
  const text = call.query.get("text");
  if (!text) throw new Refusal(400, "invalid_field", 'A code needs its "text".');
  const { encodeQR } = await import("qr");
  return { picture: encodeQR(text, "data-url", { border: 4, scale: 8 }) };
}

/** What tests and the phone page may do to the simulated world, under `/_sim/`. */
export function controlRoutes(simulated: Simulated): Route[] {
  const { world, channel, faults, boards, phoneLine } = simulated;
  return [
    { method: "POST", path: "reset", handle: (call) => reset(simulated, call) },
    ...homeControls(world),
    ...cloudControls(world, channel, faults),
    { method: "GET", path: "boards", handle: () => boards.list() },
    { method: "GET", path: "boards/:name", handle: (call) => boardTalk(simulated, call) },
    { method: "GET", path: "networks", handle: () => networks },
    { method: "POST", path: "boards/:name", handle: (call) => scriptBoard(simulated, call) },
    { method: "GET", path: "code", handle: drawCode },
    { method: "POST", path: "push", handle: (call) => push(phoneLine, call) },
  ];
}
