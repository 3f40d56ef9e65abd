import { onOff, toggle } from "./actions";
import type { DeviceKind } from "./types";

const plug = {
  className: "Switch",
  img: "KavelaPlug",
  statusImages: [{ status: "status", iconSet: "status_on_off" }],
  statuses: { status: "off" },
  actions: onOff,
  deeds: { "press its button": toggle },
};

export const plugs: DeviceKind[] = [
  {
    ...plug,
    typeName: "KavelaPlugIn",
    path: "switch/on_off_in",
    pairing: { type: "switch", subtype: "on_off_in" },
  },
  {
    ...plug,
    typeName: "KavelaPlugOut",
    path: "switch/on_off_out",
    pairing: { type: "switch", subtype: "on_off_out" },
  },
  { ...plug, typeName: "SwitchEzsp", path: "ezsp/switch" },
];
