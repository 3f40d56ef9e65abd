import { createRecord, type RecordSeed } from "../devices/createRecord";
import { kindOf } from "../devices/kinds";
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";
import { Refusal } from "../world/refusal";

export type Seed = RecordSeed & { typeName: string };

/** Checks the whole list before its first record is added: a list with one bad record adds none. */
export function checkSeeds(seeds: unknown): asserts seeds is Seed[] {
  if (!Array.isArray(seeds)) throw new Refusal(400, "invalid_records", "Records come as a list.");
  for (const seed of seeds) {
    if (typeof seed?.typeName === "string" && typeof seed.name === "string") continue;
    throw new Refusal(
      400,
      "invalid_record",
      `A record needs a "typeName" and a "name": ${JSON.stringify(seed)}`,
    );
  }
}

export function addRecord(home: Home, seed: Seed): HomeRecord {
  const { typeName, ...rest } = seed;
  return home.add(createRecord(home, kindOf(typeName, seed.appName), rest));
}

export function place(home: Home, room: string, devices: [typeName: string, name: string, more?: object][]) {
  return devices.map(([typeName, name, more]) => addRecord(home, { typeName, name, room, ...more }));
}

/** Adds what every home with a radio gateway has: the gateway itself, and the cloud's scheduler. */
export function addBasics(home: Home, serial: string): void {
  const gateway = home.addGateway(`Kavela gateway ${serial}`, `Kavela-${serial}`);
  home.radioGateway = gateway.name;
  addRecord(home, { typeName: "Gateway", name: gateway.name, realName: gateway.realName, gw: gateway.id });
  addRecord(home, { typeName: "Scheduler", name: "Scheduler" });
}
