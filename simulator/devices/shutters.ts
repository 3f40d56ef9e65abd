import { does, percentage } from "./actions";
import type { Device } from "./device";
import { travel } from "./travel";
import type { DeviceKind } from "./types";

/** The level says how far the curtain is down: 0 is open, 100 closed. */
function goTo(device: Device, level: number): void {
  travel(device, Number(device.get("level")), {
    to: level,
    fullTravel: 10_000,
    onStep: (position) => device.report({ level: String(position), status: "middle" }),
    onArrival: () => {
      const status = level === 0 ? "up" : level === 100 ? "down" : "middle";
      device.report({ level: String(level), status });
    },
  });
}

const shutter = {
  className: "Shutter",
  img: "shutter",
  statusImages: [{ status: "status", iconSet: "shutter" }],
  statuses: { status: "up", level: "0" },
  actions: {
    UP: does((device) => goTo(device, 0)),
    DOWN: does((device) => goTo(device, 100)),
    LEVEL: {
      needs: ["level"],
      run: (device: Device, args: Record<string, unknown>) => goTo(device, percentage(args.level)),
    },
  },
  deeds: {
    "hold the wall switch up": (device: Device) => goTo(device, 0),
    "hold the wall switch down": (device: Device) => goTo(device, 100),
    "release the wall switch": (device: Device) => device.halt(),
  },
};

export const shutters: DeviceKind[] = [
  {
    ...shutter,
    typeName: "KavelaModuleShutter",
    path: "shutter/micrs",
    pairing: { type: "shutter", subtype: "micrs" },
  },
  {
    ...shutter,
    typeName: "KavelaModuleShutter",
    path: "shutter/micrs2",
    pairing: { type: "shutter", subtype: "micrs2" },
  },
  { ...shutter, typeName: "Rolling_Shutter_Ezsp", path: "ezsp/shutter" },
];
