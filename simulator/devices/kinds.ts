import { onOff } from "./actions";
import { cloudRecords } from "./cloudRecords";
import { doorBells } from "./doorBells";
import { doorPhones } from "./doorPhones";
import { gateModules } from "./gateModules";
import { gateMotors } from "./gateMotors";
import { groups } from "./groups";
import { heaters } from "./heaters";
import { homeGateways } from "./homeGateways";
import { lights } from "./lights";
import { mobiles } from "./mobiles";
import { plugs } from "./plugs";
import { probes } from "./probes";
import { schedulers } from "./scheduler";
import { shutters } from "./shutters";
import { thermostats } from "./thermostats";
import type { DeviceKind } from "./types";
import { weather } from "./weather";

const kinds: DeviceKind[] = [
  ...lights,
  ...plugs,
  ...heaters,
  ...shutters,
  ...gateModules,
  ...gateMotors,
  ...homeGateways,
  ...probes,
  ...thermostats,
  ...doorPhones,
  ...doorBells,
  ...weather,
  ...groups,
  ...mobiles,
  ...schedulers,
  ...cloudRecords,
];

export function findKind(typeName: string, appName?: unknown): DeviceKind | undefined {
  return kinds.find((kind) => kind.typeName === typeName && (!kind.appName || kind.appName === appName));
}

export function findPairedKind(type: unknown, subtype: unknown): DeviceKind | undefined {
  return kinds.find(({ pairing }) => pairing?.type === type && pairing?.subtype === subtype);
}

/** Returns a plain switch for an unknown type, such as a newer product's. */
export function kindOf(typeName: string, appName?: unknown): DeviceKind {
  const stranger = { className: typeName, path: "other", statuses: { status: "off" }, actions: onOff };
  return findKind(typeName, appName) ?? { typeName, ...stranger };
}
