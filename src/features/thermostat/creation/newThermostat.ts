import { takeOverHeaters } from "@/capabilities/scheduling";
import { Api } from "@/cloud/Api";
import type { Answer, Creation } from "@/cloud/commands/createOnce";
import { succeeded } from "@/cloud/results";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { Parameter, RecordId } from "@/records/types";
import { getObjectByRealName } from "@/store/selectors";
import { completeDay, type Day } from "../week/dayRanges";
import { MODE_SETPOINTS, missingSetpoints } from "../week/modeSetpoints";
import { formatServerWeek, timeSlotsParameter } from "../week/timeSlots";

/** What the user has chosen so far, handed from step to step. */
export interface PassDatas {
  probe?: RecordId;
  /** In the order in which the user chose them. */
  heaters?: readonly RecordId[];
  week_ranges?: Day;
  weekend_ranges?: Day;
  defaultModes?: DefaultModes;
}

/** The modes outside the hours that the user has entered. */
interface DefaultModes {
  day: string;
  night: string;
}

/** Fills the hours for which the user has entered nothing. */
export const withDefaultModes = (datas: PassDatas, defaultModes: DefaultModes): PassDatas => {
  const { day, night } = defaultModes;
  return {
    ...datas,
    defaultModes,
    week_ranges: completeDay(datas.week_ranges ?? [], day, night),
    weekend_ranges: completeDay(datas.weekend_ranges ?? [], day, night),
  };
};

const setpoints = { ECO: 19, COMFORT: 21, NIGHT: 17 };

function slotsOf({ week_ranges = [], weekend_ranges = [] }: PassDatas) {
  return formatServerWeek([...Array.from({ length: 5 }, () => week_ranges), weekend_ranges, weekend_ranges]);
}

/** The parameters that turn an application of the cloud into this thermostat. */
export const thermostatParameters = ({ probe, heaters = [], ...schedule }: PassDatas): Parameter[] => [
  { name: "probe", value: probe },
  { name: "heaters", value: heaters },
  { name: "modes", value: JSON.stringify(setpoints) },
  timeSlotsParameter(slotsOf(schedule)),
];

/** Saves the setpoints first, because the thermostat starts to heat once it has its parameters. */
async function complete(id: RecordId, datas: PassDatas) {
  const missing = missingSetpoints(slotsOf(datas), setpoints);
  if (Object.keys(missing).length > 0) {
    const result = await Api.addStatus(id, MODE_SETPOINTS, JSON.stringify({ ...setpoints, ...missing }));
    if (!succeeded(result)) return result;
  }
  let answer = false as Answer | false;
  await takeOverHeaters(datas.heaters ?? [], async () => {
    answer = await Api.updateParametersOnServer(id, thermostatParameters(datas));
    return succeeded(answer);
  });
  return answer;
}

export const newThermostat = (name: string, datas: PassDatas): Creation => ({
  subject: `thermostat ${name}`,
  send: () => Api.createPemblyThermostatApplication({ name }),
  find(state) {
    const found = getObjectByRealName(state, name);
    const isUnfinished =
      found?.typeName === "application" && !("probe" in parametersArrayToObject(found.parameters));
    return isUnfinished ? found : undefined;
  },
  // An earlier installation may have been broken off before the parameters were saved.
  takesOver: true,
  complete: (id) => complete(id, datas),
});
