import type { Device } from "./device";
import type { DeviceKind } from "./types";

function change(device: Device, status: string, by: number): void {
  device.report({ [status]: (Number(device.get(status)) + by).toFixed(1) });
}

const probe = {
  className: "Probe",
  img: "sondeObject",
  statuses: { temperature: "20.6", humidity: "48" },
  deeds: {
    "warm the room": (device: Device) => change(device, "temperature", 1),
    "open a window": (device: Device) => change(device, "temperature", -1),
  },
};

export const probes: DeviceKind[] = [
  {
    ...probe,
    typeName: "KavelaProbe",
    path: "sensor/temp_sensor",
    pairing: { type: "sensor", subtype: "temp_sensor" },
  },
  { ...probe, typeName: "EzspProbe", path: "ezsp/probe" },
];
