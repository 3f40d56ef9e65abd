import { does, percentage } from "./actions";
import type { Device } from "./device";
import { positionOf, travel } from "./travel";
import type { DeviceKind } from "./types";

type Drive = (device: Device, level: number) => void;

function arrive(device: Device, level: number): void {
  const status = level <= device.home.pace.rest ? "up" : level === 100 ? "down" : "middle";
  device.report({ level: String(level), status });
}

/** The level says how far the curtain is down: 0 is open, 100 closed. */
const goTo: Drive = (device, level) =>
  travel(device, Number(device.get("level")), {
    to: level,
    fullTravel: device.home.pace.shutter,
    onStep: (position) => device.report({ level: String(position), status: "middle" }),
    onArrival: () => arrive(device, level),
  });

/** A blind with slats tells its level only when it has arrived, and rests a little below its open end. */
const goFar: Drive = (device, level) => {
  const { blind, rest } = device.home.pace;
  const to = Math.max(level, rest);
  travel(device, positionOf(device, Number(device.get("level"))), {
    to,
    fullTravel: blind,
    onArrival: () => arrive(device, to),
  });
};

/** A shutter that isn't calibrated knows no level: it moves, and tells nothing. */
const ifCalibrated =
  (drive: Drive): Drive =>
  (device, level) => {
    if (device.get("level")) drive(device, level);
  };

const shutterWith = (drive: Drive) => ({
  className: "Shutter",
  img: "shutter",
  statusImages: [{ status: "status", iconSet: "shutter" }],
  statuses: { status: "up", level: "0" },
  actions: {
    UP: does((device) => drive(device, 0)),
    DOWN: does((device) => drive(device, 100)),
    LEVEL: {
      needs: ["level"],
      run: (device: Device, args: Record<string, unknown>) => drive(device, percentage(args.level)),
    },
  },
  deeds: {
    "hold the wall switch up": (device: Device) => drive(device, 0),
    "hold the wall switch down": (device: Device) => drive(device, 100),
    "release the wall switch": (device: Device) => device.halt(),
  },
});

export const shutters: DeviceKind[] = [
  {
    ...shutterWith(ifCalibrated(goTo)),
    typeName: "KavelaModuleShutter",
    path: "shutter/micrs",
    pairing: { type: "shutter", subtype: "micrs" },
  },
  {
    ...shutterWith(ifCalibrated(goTo)),
    typeName: "KavelaModuleShutter",
    path: "shutter/micrs2",
    pairing: { type: "shutter", subtype: "micrs2" },
  },
  { ...shutterWith(ifCalibrated(goFar)), typeName: "Rolling_Shutter_Ezsp", path: "ezsp/shutter" },
];
