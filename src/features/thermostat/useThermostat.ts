import { commandOf } from "@/device/commands/commandOf";
import { useObject } from "@/device/useObject";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { AnyId, RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { aspectArguments, type ThermostatAspect } from "./saveThermostat";

/** One thermostat as its pages see and drive it. */
export function useThermostat(itemId: RecordId) {
  const uObject = useObject(itemId);
  const command = commandOf(uObject);
  const { statuses = {}, parameters } = uObject;
  // An application measures nothing itself.
  const probeId = parametersArrayToObject(parameters).probe as AnyId | undefined;
  const probe = useAppSelector((state) => getObjectById(state, probeId)?.statusDictionary);

  return {
    ...uObject,
    statuses,
    temperature: statuses.temperature ?? probe?.temperature,
    humidity: statuses.humidity ?? probe?.humidity,
    /** Numbers go as numbers, since "19" isn't "19.0". `expected`: the thermostat reports the value as it is sent. */
    set: (aspect: ThermostatAspect, value: string | number, isReported = true) =>
      command(
        "SET",
        { mArgs: aspectArguments(aspect, value) },
        isReported ? { expected: { [aspect]: value } } : { about: aspect },
      ),
  };
}
