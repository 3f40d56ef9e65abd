/*
 * Carries out a named action on a record, or on the members of a group that has no such action
 * itself. Arguments are checked at once, so a Refusal reaches the caller, whereas a device's
 * reaction comes later by the home's clock.
 */
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";
import { Refusal } from "../world/refusal";
import { Device } from "./device";
import { kindOf } from "./kinds";

export interface ActionCall {
  name: string;
  mArgs?: { name: string; value: unknown }[];
  oArgs?: { name: string; value: unknown }[];
}

/** How long a command travels by radio, in milliseconds. */
const REACTION = 150;

/** `delay`: how much later than others the device gets its order. */
export function execute(home: Home, record: HomeRecord, call: ActionCall, delay = 0): void {
  const kind = kindOf(record.typeName, record.details.appName);
  const action = kind.actions?.[call.name];
  if (!action && record.components.length > 0) {
    for (const [index, id] of record.components.entries()) {
      const member = home.records.get(id);
      // Delays add up through nested groups. With 100 ms between members, the third gets its order
      // 200 ms after the first.
      if (member) execute(home, member, call, delay + index * home.pace.nextMember);
    }
    return;
  }
  if (!action) {
    throw new Refusal(
      422,
      "unknown_action",
      `"${record.name}" (${record.typeName}) has no action "${call.name}".`,
    );
  }
  const given = [...(call.mArgs ?? []), ...(call.oArgs ?? [])];
  const args = Object.fromEntries(given.map(({ name, value }) => [name, value]));
  // `null` counts as given; only `undefined` is missing.
  const missing = action.needs.filter((name) => args[name] === undefined);
  if (missing.length > 0) {
    throw new Refusal(
      422,
      "missing_argument",
      `"${call.name}" needs the argument "${missing.join('", "')}".`,
    );
  }
  action.check?.(args);
  const device = new Device(record, home);
  // What happens in the cloud needs neither radio nor power, so it runs at once. An order to a
  // device that isn't connected is dropped without an error.
  if (kind.virtual || action.staysInCloud) action.run(device, args);
  else if (record.connected) {
    home.clock.after(delay + REACTION, () => {
      const { repetition } = home.pace;
      // The device first tells its old statuses once more, and acts only after the repetition
      // time.
      if (repetition > 0) device.repeat(Object.keys(kind.statuses ?? {}));
      home.after(repetition, () => action.run(device, args));
    });
  }
}
