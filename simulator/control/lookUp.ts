/*
 * Turns what a control call says into accounts, records and checked fields, for the route handlers
 * to use. Each helper returns a usable value or throws a Refusal, so handlers need no checks for
 * missing results. An unknown account or record gives a 404, a field of the wrong kind a 400.
 */
import { type Call, fieldsOf } from "../http/call";
import type { Account } from "../world/accounts";
import type { HomeRecord } from "../world/records";
import { Refusal } from "../world/refusal";
import { DEMO_LOGIN, type World } from "../world/world";

/** Calls speak of the demo account unless their query names another: "?account=second@kyvo.test". */
export function accountOf(world: World, call: Call): Account {
  const login = call.query.get("account") ?? DEMO_LOGIN;
  const account = world.findAccount(login);
  if (!account) throw new Refusal(404, "unknown_account", `There is no account "${login}".`);
  return account;
}

/** Ids are unique in the whole world, so a call needn't say whose record it means. */
export function findRecord(world: World, id: unknown): { account: Account; record: HomeRecord } {
  for (const account of world.accounts) {
    // An id may come from a path as "42" or from a body as 42; both find the same record. Text
    // that isn't a number becomes NaN, which matches no record, and ends in the 404.
    const record = account.home.records.get(Number(id));
    if (record) return { account, record };
  }
  throw new Refusal(404, "object_not_found", `No home has a record ${id}.`);
}

type FieldKind = "text" | "number" | "boolean" | "record" | "list";

function kindOfValue(value: unknown): string {
  // Lists go first because `typeof` calls them "object" too. `null` falls through to the last line
  // and yields "object", which is no field kind, so `knownFieldsOf` refuses it for every field.
  if (Array.isArray(value)) return "list";
  if (typeof value === "object" && value) return "record";
  return typeof value === "string" ? "text" : typeof value;
}

/** Refuses fields that the call doesn't know. All are optional, so a misspelt one would otherwise go unnoticed. */
export function knownFieldsOf(call: Call, known: Record<string, FieldKind | FieldKind[]>) {
  const fields = fieldsOf(call);
  for (const [name, value] of Object.entries(fields)) {
    // `flat` lets a single kind and a list of kinds be handled alike. An unknown name gets no
    // kinds at all, so it can't pass the next line, and the empty list then selects the second
    // message.
    const kinds = Object.hasOwn(known, name) ? [known[name]].flat() : [];
    if (kinds.some((kind) => kind === kindOfValue(value))) continue;
    const text =
      kinds.length > 0
        ? `"${name}" should be a ${kinds.join(" or ")}, not ${JSON.stringify(value)}.`
        : `${call.method} ${call.path} knows no "${name}", only "${Object.keys(known).join('", "')}".`;
    throw new Refusal(400, "invalid_field", text);
  }
  return fields;
}

export function textOf(call: Call, field: string): string {
  const value = fieldsOf(call)[field];
  if (typeof value === "string") return value;
  throw new Refusal(400, "invalid_field", `${call.method} ${call.path} needs "${field}", a text.`);
}

export function choiceOf<T extends string>(call: Call, field: string, allowed: readonly T[]): T {
  // The cast only satisfies `includes`; the value may be anything until the next line has found it
  // among the allowed ones.
  const value = fieldsOf(call)[field] as T;
  if (allowed.includes(value)) return value;
  throw new Refusal(400, "invalid_field", `"${field}" is one of "${allowed.join('", "')}", not "${value}".`);
}
