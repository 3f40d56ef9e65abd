import { sets } from "./actions";
import type { Device } from "./device";
import { thermostatActions } from "./thermostatCommand";
import type { DeviceKind } from "./types";

const BOOST = 2 * 60 * 60 * 1000;

function boost(device: Device): void {
  const mode = device.get("__th_mode");
  const before = mode && mode !== "boost" ? mode : "auto";
  const end = new Date(device.home.clock.now() + BOOST);
  device.report({
    __th_mode: "boost",
    status: "on",
    __th_boost_end: `${end.getHours()}h${end.getMinutes()}`,
  });
  device.move(BOOST, () => {
    if (device.get("__th_mode") === "boost") device.report({ __th_mode: before });
  });
}

const turn = (device: Device, by: number) =>
  device.report({ setpoint: (Number(device.get("setpoint")) + by).toFixed(1) });

const everyDay = (hour: number, value: string, duration: number) => ({
  cron: `0 ${hour} * * 2,3,4,5,6,7,1`,
  value,
  duration,
});

export const thermostats: DeviceKind[] = [
  {
    typeName: "application",
    appName: "Régulation_de_température",
    className: "application",
    path: "application/regulation",
    virtual: true,
    parametersAsMap: true,
    parameters: {
      prog: [
        everyDay(0, "off", 360),
        everyDay(6, "eco", 360),
        everyDay(12, "comfort", 480),
        everyDay(20, "off", 240),
      ],
      setpoint_manual: 20,
      setpoint_off: 5,
      setpoint_frost_free: 7,
      setpoint_absence: 15,
      setpoint_eco: 17,
      setpoint_comfort: 20,
      setpoint_boost: 22,
    },
    statuses: {
      __app_id: "kavela_thermostat",
      app_version: "2.9.0",
      status: "on",
      __th_mode: "manual",
      __th_auto_mode: "eco",
    },
    actions: {
      // The mode is told before "on", because the heating starts at once.
      OFF: sets({ status: "off", __th_mode: "off" }),
      MANUAL: sets({ __th_mode: "manual", status: "on" }),
      AUTO: sets({ __th_mode: "auto", status: "on" }),
      ABSENT: sets({ __th_mode: "absence", status: "on" }),
      BOOST: { needs: [], run: boost },
      UPDATE: sets({ app_version: "2.10.0" }),
    },
  },
  {
    typeName: "application",
    appName: "Thermostat",
    className: "application",
    path: "application/thermostat",
    virtual: true,
    statuses: {
      __app_id: "Thermostat",
      mode: "auto",
      setpoint: "19",
      __th_auto_mode: "COMFORT",
    },
    actions: thermostatActions,
  },
  {
    typeName: "Thermostat_482342",
    className: "Thermostat",
    path: "thermostat/wall",
    isGateway: true,
    hasNoParameters: true,
    untold: ["calendar"],
    statuses: {
      mode: "auto",
      setpoint: "19.0",
      temperature: "19.2",
      humidity: "47",
      temperature_offset: "0.0",
      brightness: "60",
    },
    actions: thermostatActions,
    deeds: { "turn it up": (device) => turn(device, 0.5), "turn it down": (device) => turn(device, -0.5) },
  },
];
