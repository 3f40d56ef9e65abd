import { useCallback, useRef, useState } from "react";
import { isReadable, useBleWizard } from "@/capabilities/boards/pages";
import { Api } from "@/cloud/Api";
import { codeOf, isUnclear, repeatLost, succeeded } from "@/cloud/results";
import { deleteDevices, devicesBehind } from "@/device/commands/deleteDevice";
import type { RecordId } from "@/records/types";
import { useIsOpen } from "@/shell/useIsOpen";
import { pause } from "@/timing";
import type { KeyOutcome } from "./keyNotice";

/** The name of a Wi-Fi that doesn't exist: a board that knows only this one stays offline. */
const NO_NETWORK = "nomore";
const AFTER_NAMING = 1000;
const NOT_FOUND = 404;

const nameNow = () => `Gateway Thermostat ${Date.now()}`;

/** Registers the key of the connected board, by which the cloud recognises the thermostat. */
export function useKeyRegistration() {
  const { connectDevice, read, write } = useBleWizard();
  /** `undefined` while the registration is under way. */
  const [outcome, setOutcome] = useState<KeyOutcome>();
  const [isCleared, setCleared] = useState(false);
  /** The cloud may have taken the key although its answer never came. */
  const isUncertain = useRef(false);

  const isOpen = useIsOpen();

  /**
   * Makes the board forget its earlier Wi-Fi, so that it comes online only by the Wi-Fi that the user enters next.
   */
  const forgetWifi = useCallback(async () => {
    await write("WIFI_ssid", NO_NETWORK);
    await pause(AFTER_NAMING);
    await write("WIFI_CONNECT", "1", true);
  }, [write]);

  const attempt = useCallback(async (): Promise<KeyOutcome> => {
    const key = (await connectDevice(undefined, true)) ? await read("BOARD_ID", true) : "";
    // A user who has left the wizard doesn't want the thermostat any more.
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
    // Only now, because a thermostat of another account has to stay on its owner's Wi-Fi.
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
      // The gateway is gone already if the answer to an earlier deletion was lost.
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
