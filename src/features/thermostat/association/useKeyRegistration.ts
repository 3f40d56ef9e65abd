import { useCallback, useRef, useState } from "react";
import { isReadable, useBleWizard } from "@/capabilities/boards/pages";
import { Api } from "@/cloud/Api";
import { codeOf, isUnclear, repeatLost, succeeded } from "@/cloud/results";
import { deleteDevices, devicesBehind } from "@/device/commands/deleteDevice";
import type { RecordId } from "@/records/types";
import { useIsOpen } from "@/shell/useIsOpen";
import { pause } from "@/timing";
import type { KeyOutcome } from "./keyNotice";

/** A board that knows this network has none that it could join by itself. */
const NO_NETWORK = "nomore";
const AFTER_NAMING = 1000;
const NOT_FOUND = 404;

const nameNow = () => `Gateway Thermostat ${Date.now()}`;

/** Registers the key that the connected board carries; with it, the cloud will know the thermostat. */
export function useKeyRegistration() {
  const { connectDevice, read, write } = useBleWizard();
  /** Nothing while the registration is under way. */
  const [outcome, setOutcome] = useState<KeyOutcome>();
  const [isCleared, setCleared] = useState(false);
  /** The cloud may have taken the key although its answer never came. */
  const isUncertain = useRef(false);

  const isOpen = useIsOpen();

  /** The board may know a Wi-Fi from elsewhere; it is to come online by the one that it is given next. */
  const forgetWifi = useCallback(async () => {
    await write("WIFI_ssid", NO_NETWORK);
    await pause(AFTER_NAMING);
    await write("WIFI_CONNECT", "1", true);
  }, [write]);

  const attempt = useCallback(async (): Promise<KeyOutcome> => {
    const key = (await connectDevice(undefined, true)) ? await read("BOARD_ID", true) : "";
    // Whoever has left the wizard meanwhile wants no thermostat.
    if (!key || !isReadable(key) || !isOpen()) return { is: "boardSilent" };
    const result = await repeatLost(async () => {
      const answer = await Api.addGateway(nameNow(), key);
      isUncertain.current ||= isUnclear(answer);
      return answer;
    });
    if (succeeded(result)) return { is: "registered" };
    const reason = (result ? result.errMsg : undefined) ?? "";
    if (reason.toUpperCase() === "NAME_EXISTS") {
      const gatewayId = await Api.findGatewayWithKey(key);
      const isOurs = isUncertain.current && typeof gatewayId === "number";
      return isOurs ? { is: "registered" } : { is: "taken", gatewayId };
    }
    return isUnclear(result) ? { is: "unanswered" } : { is: "refused", reason };
  }, [connectDevice, read, isOpen]);

  const register = useCallback(async () => {
    setOutcome(undefined);
    const next = await attempt();
    // Not before: a thermostat of another account stays on its owner's Wi-Fi.
    if (next.is === "registered") await forgetWifi().catch(() => undefined);
    setCleared(false);
    setOutcome(next);
    return next.is === "registered";
  }, [attempt, forgetWifi]);

  /** Frees the key of a thermostat that was installed before, and registers it anew. */
  const clear = async (gatewayId: RecordId) => {
    setOutcome(undefined);
    const devices = devicesBehind(gatewayId).map(({ id }) => id);
    const isFree = await deleteDevices(devices, async () => {
      const result = await Api.deleteGateway(gatewayId);
      // Gone already, where an earlier answer was lost.
      return succeeded(result) || codeOf(result) === NOT_FOUND;
    });
    if (!isFree) {
      setOutcome({ is: "notCleared", gatewayId });
      return false;
    }
    isUncertain.current = false;
    setCleared(true);
    return register();
  };
  return { outcome, isCleared, register, clear };
}
