import { onOff, percentage, sets, toggle } from "./actions";
import type { Device } from "./device";
import { travel } from "./travel";
import type { Action, DeviceKind } from "./types";

function fade(device: Device, level: number, tell: (level: number) => string): void {
  const { fade: fullTravel } = device.home.pace;
  const show = (reached: number) => device.report({ luminosity: tell(reached) });
  if (fullTravel === 0) show(level);
  else
    travel(device, Number(device.get("luminosity")), {
      to: level,
      fullTravel,
      onStep: show,
      onArrival: () => show(level),
    });
}

/** Sets the level, and switches the lamp on, or off at level 0. With `staysOff`, sets only the level. */
const dims = (tell: (level: number) => string = String, staysOff = false): Action => ({
  needs: ["level"],
  run: (device, args) => {
    const level = percentage(args.level);
    const status = level > 0 ? "on" : "off";
    if (!staysOff) device.report({ status });
    fade(device, level, tell);
  },
});

/** Zigbee lamps know 254 levels, and tell the nearest. */
const nearest = (level: number) => String(Number((Math.round(level * 2.54) / 2.54).toFixed(1)));

const temperature: Action = {
  needs: ["level"],
  run: (device, args) => device.report({ temperature: String(percentage(args.level)) }),
};

/** A lamp that fades may take a colour and stay dark. */
const color: Action = {
  needs: ["color"],
  run(device, args) {
    device.report({ color: String(args.color).toLowerCase() });
    if (device.home.pace.fade === 0) device.report({ status: "on" });
  },
};

const light = {
  className: "Light",
  img: "light",
  statusImages: [{ status: "status", iconSet: "light_on_off" }],
  deeds: { "toggle the wall switch": toggle },
};

const whiteLight = {
  ...light,
  statuses: { status: "off", luminosity: "80", temperature: "50" },
  actions: { ...onOff, LEVEL: dims(nearest), TEMP: temperature },
};

export const lights: DeviceKind[] = [
  {
    ...light,
    typeName: "KavelaLight",
    path: "light/light_rgb",
    pairing: { type: "light", subtype: "light_rgb" },
    statuses: { status: "off", luminosity: "80", temperature: "50", color: "#ffd27f" },
    actions: { ...onOff, LEVEL: dims(), TEMP: temperature, COLOR: color },
  },
  { ...whiteLight, typeName: "LightEzsp", path: "ezsp/light" },
  {
    ...whiteLight,
    typeName: "EzspLight",
    path: "ezsp/lamp",
    actions: { ...whiteLight.actions, LEVEL: dims(nearest, true) },
  },
  {
    ...light,
    typeName: "Kavela2ChLight",
    path: "light/2ch",
    pairing: { type: "light", subtype: "2ch" },
    statusImages: [],
    statuses: { s1: "off", s2: "off" },
    actions: {
      "ON S1": sets({ s1: "on" }),
      "OFF S1": sets({ s1: "off" }),
      "ON S2": sets({ s2: "on" }),
      "OFF S2": sets({ s2: "off" }),
    },
    deeds: {
      "toggle wall switch 1": (device) => device.report({ s1: device.get("s1") === "on" ? "off" : "on" }),
      "toggle wall switch 2": (device) => device.report({ s2: device.get("s2") === "on" ? "off" : "on" }),
    },
  },
];
