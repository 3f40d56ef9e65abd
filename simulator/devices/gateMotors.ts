/*
 * Plays motorised gates whose status tells both where they rest and which way they move. Orders
 * from the cloud and from the remote pass through `command`, which writes them into the history
 * and then has `drive` start or stop the motion. Obstacles stop the gate, and faults are told as a
 * status, a notification and a push message. The kinds at the end share one set of actions and
 * deeds and differ in their statuses and paths.
 */
import { boardActions, does } from "./actions";
import type { Device } from "./device";
import { type GateCommand, remember } from "./gateHistory";
import { positionOf, travel } from "./travel";
import type { DeviceKind } from "./types";

type Command = Exclude<GateCommand["cmd"], "autolearn">;

const FULL_TRAVEL = 8000;
/**
 * Positions in percent of the way to open. The keys are the very statuses a gate has at rest, so
 * they serve to find both where it is and where it goes.
 */
const restingPlaces: Record<string, number> = { closed: 0, "half-open": 50, open: 100 };

function whereabouts(device: Device): number {
  const status = device.get("status") ?? "";
  const stopped = /^middle_(\d+)$/.exec(status);
  // "closed" gives 0, which `??` keeps, where `||` would go on to the next source. "middle_37"
  // gives 37; only a moving gate, or one with an unknown status, needs `positionOf`.
  return restingPlaces[status] ?? (stopped ? Number(stopped[1]) : positionOf(device, 0));
}

const isMoving = (device: Device) => /ing$/.test(device.get("status") ?? "");

function stopHere(device: Device): void {
  // The position is read first, while the status still says that the gate is moving; the report
  // below overwrites it.
  const position = whereabouts(device);
  device.halt();
  device.report({ status: `middle_${Math.round(position)}` });
}

function drive(device: Device, order: Command): void {
  if (order === "stop") {
    if (isMoving(device)) stopHere(device);
    return;
  }
  // Must precede the report of "opening" or "closing", which would hide the resting place that the
  // motion starts from.
  const from = whereabouts(device);
  const arrival = order === "close" ? "closed" : order;
  // A gate that is already there doesn't move, though `command` still writes the order into the
  // history.
  if (device.get("status") === arrival) return;
  const to = restingPlaces[arrival] ?? 0;
  // The direction follows from the positions, not from the order: "half-open" means 50, so it
  // closes a gate that stands at 100 and opens one at "middle_30". A new order during a motion
  // starts from wherever the gate is then.
  device.report({ status: to < from ? "closing" : "opening" });
  travel(device, from, {
    to,
    fullTravel: FULL_TRAVEL,
    onArrival: () => device.report({ status: arrival }),
  });
}

/** How long the cloud takes to write a command into the gate's history. */
const BOOKKEEPING = 300;

function command(device: Device, order: Command, origin: GateCommand["src"]): void {
  const { clock } = device.home;
  // The entry is made now and written later, so it bears the time of the order in whole seconds,
  // not that of the writing.
  const entry = { cmd: order, src: origin, time: Math.round(clock.now() / 1000) };
  clock.after(BOOKKEEPING, () => remember(device, entry));
  drive(device, order);
}

/** A remote has one key for the whole gate: it starts the motor, stops it, and starts it the other way. */
function pressRemote(device: Device): void {
  // A moving gate stops. At rest, only "closed" makes it open; from "open", "half-open" or
  // "middle_40" it closes.
  if (isMoving(device)) command(device, "stop", "remote");
  else command(device, device.get("status") === "closed" ? "open" : "close", "remote");
}

/** A gate can be set to close after a while. This is no command, so the gate's history doesn't show it. */
function closeByItself(device: Device): void {
  if (device.get("status") === "open") drive(device, "close");
}

/** Faults as the board numbers them. */
const faults = {
  none: "0",
  beamInterrupted: "11",
  blockedWhileOpening: "25",
  blockedWhileClosing: "26",
  stopsUnknown: "70",
};

function report(device: Device, fault: string): void {
  // The fault stays in this status until another one, or "0" from teaching the stops, replaces it.
  device.report({ board_error: fault });
  const { record, home } = device;
  home.notify(`(${record.id}) motor-${fault}`, "WARNING");
  const [objectId, object] = [String(record.id), record.eventId];
  home.push({ channel_id: "motor", title: record.name, errorId: fault, objectId, object });
}

function standInTheWay(device: Device): void {
  if (!isMoving(device)) return;
  // Has to be read before `stopHere`, which replaces "opening" by a "middle_" status and so loses
  // the direction.
  const isOpening = device.get("status") === "opening";
  stopHere(device);
  report(device, isOpening ? faults.blockedWhileOpening : faults.blockedWhileClosing);
}

function becomeDue(device: Device): void {
  device.record.details.maintenance = { interventionNeeded: true };
  // Maintenance is a detail and not a status, so no report tells of it and the home has to be told
  // of the change.
  device.home.changed(device.record);
}

/**
 * What the gate kinds have in common. They spread it first, so that their own keys win, as the
 * empty `deeds` of the last kind do.
 */
const motor = {
  className: "Gate",
  img: "gate",
  traits: ["Open", "Close"],
  actions: {
    OPEN: does((device) => command(device, "open", "server_mobile")),
    "HALF-OPEN": does((device) => command(device, "half-open", "server_mobile")),
    CLOSE: does((device) => command(device, "close", "server_mobile")),
    STOP: does((device) => command(device, "stop", "server_mobile")),
    ...boardActions,
    MAINT_RESET: does((device) => {
      device.record.details.maintenance = { interventionNeeded: false };
      device.home.changed(device.record);
    }),
  },
  deeds: {
    "press the remote": pressRemote,
    "press the pedestrian key of the remote": (device: Device) => command(device, "half-open", "remote"),
    "let it close by itself": closeByItself,
    "stand in its way": standInTheWay,
    "step into its light beam": (device: Device) => report(device, faults.beamInterrupted),
    "make it forget its stops": (device: Device) => report(device, faults.stopsUnknown),
    "teach it its stops": (device: Device) => device.report({ board_error: faults.none }),
    "make it run for too long": (device: Device) => device.report({ notoConnect: "1" }),
    "let its service fall due": becomeDue,
  },
};

/**
 * Unlike `linked`, it has no fault and no Wi-Fi signal, and its onboarding isn't finished. Both
 * start with an empty history as JSON, which `remember` can parse.
 */
const created = { status: "closed", on_boarding: "on_boarding", __json_commands_history: "[]" };
const linked = {
  status: "closed",
  on_boarding: "wifi_ok",
  board_error: "0",
  wifi_signal: "-55",
  __json_commands_history: "[]",
};

/**
 * The first two share a type name, and are told apart by path, pairing and board model.
 */
export const gateMotors: DeviceKind[] = [
  {
    ...motor,
    typeName: "Borvane",
    path: "gate/swing",
    pairing: { type: "gate", subtype: "swing" },
    statuses: { ...linked, board_model: "QVN-438101" },
    newStatuses: created,
  },
  {
    ...motor,
    typeName: "Borvane",
    path: "gate/sliding",
    pairing: { type: "gate", subtype: "sliding" },
    statuses: { ...linked, board_model: "QVN-438102" },
    newStatuses: created,
  },
  // Installed over Bluetooth, but never given the home's Wi-Fi: the cloud knows little of it.
  {
    ...motor,
    typeName: "BorvaneToConnect",
    path: "gate/to_connect",
    deeds: {},
    statuses: { on_boarding: "on_boarding" },
  },
];
