import { Api } from "@/cloud/Api";
import { answerOf } from "@/cloud/aims/recordAims";
import type { AimKind } from "@/cloud/aims/types";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import { idOfUri } from "@/records/recordId";
import type { RecordId, StatusDictionary } from "@/records/types";
import { cloudNow } from "@/timing";
import { findDrivers, heatersOf } from "./drivers";

interface Heat {
  /** What the heater reports, and since when, by the cloud's clock. */
  status: string;
  since: number;
  /** When it was seen to be driven; missing when nothing drives it. */
  drivenAt?: number;
}

const OFF = { action: "OFF", status: "off" };
/** Keeps the frost out. */
const FROST_FREE = { action: "HORS-GEL", status: "frost-free" };

/** What ends a heater's heat, by what it reports while it heats. One with a pilot wire never says "on". */
export const rests: Readonly<Record<string, typeof OFF | undefined>> = {
  on: OFF,
  comfort: FROST_FREE,
  "comfort-1": FROST_FREE,
  "comfort-2": FROST_FREE,
  eco: FROST_FREE,
};

/** So long the last order of whoever drove a heater may be on its way, in ms. */
const TRAVEL = 2000;

/** What ends heat that nobody drives any more, unless somebody has wished it since. */
const restOf = ({ status, since, drivenAt }: Heat, lastDrivenAt?: number) =>
  drivenAt === undefined && lastDrivenAt !== undefined && since <= lastDrivenAt + TRAVEL
    ? rests[status]
    : undefined;

/** Whether anything drives a device; nothing when the cloud doesn't say. */
async function isDriven(id: RecordId): Promise<boolean | undefined> {
  const users = await findDrivers(id);
  return users?.found.some(({ statuses, ...user }) => {
    const statusDictionary = parametersArrayToObject(statuses) as StatusDictionary;
    return heatersOf({ ...user, statusDictionary }).includes(id);
  });
}

export async function readHeat(device: RecordId): Promise<Heat | undefined> {
  const record = await Api.readRecord(device, COMMAND_TIMEOUT);
  if (!record) return undefined;
  const groups = (record.rDependencies?.groups ?? []).map(({ uri }) => Number(idOfUri(uri)));
  const answers = await Promise.all([device, ...groups].map(isDriven));
  const isAtWork = answers.includes(true);
  if (!isAtWork && answers.includes(undefined)) return undefined;
  const { value = "", time = 0 } = record.statuses?.find(({ name }) => name === "status") ?? {};
  return { status: value, since: time, ...(isAtWork && { drivenAt: cloudNow() }) };
}

/** A heater that still heats for a thermostat that is gone counts as half saved, and is brought to rest. */
export const heatAim: AimKind<Heat> = {
  name: "heat",
  read: ({ device }) => readHeat(device),
  async write({ device, wanted }, held) {
    const rest = rests[held.status];
    // Heat is ended here, and never begun.
    if (rest?.status !== wanted.status) return "done";
    return answerOf(await Api.executeAction(device, rest.action, {}, COMMAND_TIMEOUT));
  },
  isSame: (held, { status }) => held.status === status,
  wholeOf: (held, last) => ({ ...held, status: restOf(held, last?.drivenAt)?.status ?? held.status }),
};
