import { Api } from "@/cloud/Api";
import { writeParameters } from "@/cloud/aims/recordAims";
import type { AimKind } from "@/cloud/aims/types";
import { convertThermostatToSchedule, type ProgEntry, presentEntry, readProg } from "./progParameter";

/** The week in a thermostat application's own record, without the present mode that is written beside it. */
export const applicationWeek: AimKind<readonly ProgEntry[]> = {
  name: "applicationWeek",
  async read({ device }) {
    const record = await Api.readRecord(device);
    return record && readProg(record).filter(({ cron }) => cron !== null);
  },
  write({ device, wanted }) {
    const present = presentEntry(convertThermostatToSchedule(device, wanted));
    return writeParameters(device, { prog: [...wanted, present] });
  },
  isSame(held, prog) {
    const [one, other] = [held, prog].map((entries) => convertThermostatToSchedule("", entries));
    return JSON.stringify(one) === JSON.stringify(other);
  },
};
