import type { DeviceKind } from "./types";

export const doorPhones: DeviceKind[] = [
  {
    typeName: "KavelaVDP",
    className: "Access",
    path: "access/vdp",
    pairing: { type: "access", subtype: "vdp" },
    statuses: { status: "off" },
  },
  {
    typeName: "VDoorBell",
    className: "Access",
    path: "access/qr_basic",
    pairing: { type: "access", subtype: "qr_basic" },
    statuses: { status: "off" },
  },
  {
    typeName: "Glimmerdor",
    className: "Gate",
    path: "gate/glimmerdor",
    traits: ["Open", "Close"],
    statuses: { status: "unknown", qrs: "[]", tags: "[]" },
  },
];
