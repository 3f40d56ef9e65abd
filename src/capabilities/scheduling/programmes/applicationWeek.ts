import { answerOf } from "@/cloud/aims/recordAims";
import type { AimKind } from "@/cloud/aims/types";
import { getObject, updateParametersOnServer } from "@/cloud/builders";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { refreshObjectAfterExecute } from "@/cloud/loading/loadingQueue";
import { succeeded } from "@/cloud/results";
import { updateParameter } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { currentMode } from "./heatingWeek";
import { convertThermostatToSchedule, type ProgEntry, readProg } from "./progParameter";

/** The week in a thermostat application's own record, without the present mode that is written beside it. */
export const applicationWeek: AimKind<readonly ProgEntry[]> = {
  name: "applicationWeek",
  async read({ device }) {
    // The store may not know a new application yet.
    const result = await getObject(device, COMMAND_TIMEOUT);
    if (!succeeded(result)) return undefined;
    const record = result.res?.data?.resource;
    refreshObjectAfterExecute(device, record, appStore());
    return readProg(record ?? {}).filter(({ cron }) => cron !== null);
  },
  async write({ device, wanted }) {
    const present = currentMode(convertThermostatToSchedule(device, wanted)) ?? "off";
    const prog = [...wanted, { cron: null, value: present }];
    const answer = answerOf(await updateParametersOnServer(device, { prog }));
    if (answer === "done") appStore().dispatch(updateParameter(device, "prog", prog));
    return answer;
  },
  isSame(held, prog) {
    const [one, other] = [held, prog].map((entries) => convertThermostatToSchedule("", entries));
    return JSON.stringify(one) === JSON.stringify(other);
  },
};
