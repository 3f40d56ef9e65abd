import { parameterKind, type Values } from "@/cloud/aims/recordAims";
import type { AimKind } from "@/cloud/aims/types";
import { readHeaterIds } from "@/device/heat/drivers";
import type { RecordId } from "@/records/types";

const parameters = parameterKind("regulation", ["heater_ids", "probe_id", "delay", "control_id"]);

const HEATER = "heater ";
const isHeater = (name: string) => name.startsWith(HEATER);

export const withHeaters = (ids: readonly RecordId[], isHeating: boolean): Values =>
  Object.fromEntries(ids.map((id) => [`${HEATER}${id}`, isHeating ? "on" : ""]));

/** Returns the parameters as the record has them, with the heaters in one list. */
function toParameters(state: Values): Values {
  const values = Object.entries(state);
  const heaters = values.filter(([name, isHeating]) => isHeater(name) && isHeating);
  return {
    ...Object.fromEntries(values.filter(([name]) => !isHeater(name))),
    heater_ids: heaters.map(([name]) => name.slice(HEATER.length)).join(","),
  };
}

/** A regulation's probe, heaters and delay. Each heater is a value of its own, so that two phones can each add one. */
export const composition: AimKind<Values> = {
  ...parameters,
  async read(about) {
    const held = await parameters.read(about);
    if (!held) return undefined;
    const { heater_ids, ...others } = held;
    return { ...others, ...withHeaters(readHeaterIds(heater_ids), true) };
  },
  write: ({ wanted, ...about }, held) =>
    parameters.write({ ...about, wanted: toParameters({ ...held, ...wanted }) }, toParameters(held)),
  isListed: isHeater,
};
