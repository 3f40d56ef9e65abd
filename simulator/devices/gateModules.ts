import { does } from "./actions";
import type { Device } from "./device";
import type { DeviceKind } from "./types";

const PULSE = 2000;

/** The module closes a contact for a moment, and knows nothing of the gate behind it. */
function pulse(device: Device, channel: "s1" | "s2"): void {
  device.report({ [channel]: "on" });
  device.move(PULSE, () => device.report({ [channel]: "off" }), channel);
}

export const gateModules: DeviceKind[] = [
  {
    typeName: "KavelaModuleGate",
    className: "GateModule",
    path: "gate/mic2ch",
    pairing: { type: "gate", subtype: "mic2ch" },
    img: "gate",
    statuses: { s1: "off", s2: "off" },
    actions: {
      "OPEN S1": does((device) => pulse(device, "s1")),
      "OPEN S2": does((device) => pulse(device, "s2")),
    },
    deeds: { "press the remote": (device) => pulse(device, "s1") },
  },
];
