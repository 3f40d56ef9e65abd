/*
 * Small building blocks from which device kinds make their actions: each wraps a change of
 * statuses in an action that needs no arguments, or reads a value for one.
 */
import type { Device } from "./device";
import type { Action } from "./types";

export function sets(statuses: Record<string, string>): Action {
  return { needs: [], run: (device) => device.report(statuses) };
}

export function does(run: (device: Device) => void): Action {
  return { needs: [], run };
}

export function percentage(value: unknown): number {
  const number = Math.round(Number(value));
  // 104.6 is rounded to 105 and cut to 100, and -3 gives 0. Whatever isn't a finite number, such
  // as "abc", gives 0 too.
  return Number.isFinite(number) ? Math.min(100, Math.max(0, number)) : 0;
}

export const onOff: Record<string, Action> = {
  ON: sets({ status: "on" }),
  OFF: sets({ status: "off" }),
};

export function toggle(device: Device): void {
  // Any status but "on", even a missing one, turns into "on".
  device.report({ status: device.get("status") === "on" ? "off" : "on" });
}

/** What the control boards of gates are told through the cloud. */
export const boardActions: Record<string, Action> = {
  CONF: {
    needs: ["setup"],
    run(device, { setup }) {
      const settings = Object.entries(JSON.parse(String(setup)));
      // Statuses hold text, so a setting like {"delay": 5} is reported as "5".
      device.report(Object.fromEntries(settings.map(([name, value]) => [name, String(value)])));
    },
  },
  SET_ONBOARDING_STATUS_VALUE: {
    needs: ["statusValue"],
    staysInCloud: true,
    run: (device, { statusValue }) => device.report({ on_boarding: String(statusValue) }),
  },
};
