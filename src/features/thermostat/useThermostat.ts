import { tellCommandFailure } from "@/cloud/commands/tellCommandFailure";
import { commandOf } from "@/device/commands/commandOf";
import { type ObjectView, useObject } from "@/device/useObject";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import { presentStatuses } from "@/records/presentStatuses";
import type { AnyId, RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { aspectArguments, type ThermostatAspect } from "./tellThermostat";

/** What a thermostat measures now. An application has no sensor, and shows what its probe measures. */
export function useReadings({ widgetReferenceDatas: record, parameters }: ObjectView) {
  const probeId = parametersArrayToObject(parameters).probe as AnyId | undefined;
  const probe = useAppSelector((state) => presentStatuses(getObjectById(state, probeId)));
  const own = presentStatuses(record);
  return {
    temperature: own?.temperature ?? probe?.temperature,
    humidity: own?.humidity ?? probe?.humidity,
  };
}

/** One thermostat as its pages see and drive it. */
export function useThermostat(itemId: RecordId) {
  const uObject = useObject(itemId);
  const command = commandOf(uObject);
  const readings = useReadings(uObject);

  return {
    ...uObject,
    ...readings,
    statuses: uObject.statuses ?? {},
    /**
     * `isReported`: the thermostat reports the value as it was sent. Pass numbers as numbers: the text "19" wouldn't
     * match a reported "19.0".
     */
    async set(aspect: ThermostatAspect, value: string | number, isReported = true): Promise<boolean> {
      // The cloud accepts commands for a thermostat without power, but never delivers them. The app notices this only
      // when an expected report doesn't come, and here it expects no report.
      if (!isReported && uObject.objectDatas?.connected === false) {
        tellCommandFailure(itemId);
        return false;
      }
      const outcome = isReported ? { expected: { [aspect]: value } } : { about: aspect };
      return command("SET", { mArgs: aspectArguments(aspect, value) }, outcome);
    },
  };
}
