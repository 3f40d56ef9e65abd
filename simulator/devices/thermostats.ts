import { sets } from "./actions";
import type { Device } from "./device";
import type { DeviceKind } from "./types";

const BOOST = 2 * 60 * 60 * 1000;

function boost(device: Device): void {
  const mode = device.get("__th_mode");
  const before = mode && mode !== "boost" ? mode : "auto";
  const end = new Date(device.home.clock.now() + BOOST);
  device.report({
    status: "on",
    __th_mode: "boost",
    __th_boost_end: `${end.getHours()}h${end.getMinutes()}`,
  });
  device.move(BOOST, () => {
    if (device.get("__th_mode") === "boost") device.report({ __th_mode: before });
  });
}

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
    statuses: { __app_id: "kavela_thermostat", status: "on", __th_mode: "manual", __th_auto_mode: "eco" },
    actions: {
      OFF: sets({ status: "off", __th_mode: "off" }),
      MANUAL: sets({ status: "on", __th_mode: "manual" }),
      AUTO: sets({ status: "on", __th_mode: "auto" }),
      ABSENT: sets({ status: "on", __th_mode: "absence" }),
      BOOST: { needs: [], run: boost },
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
      __user_modesetpoints: JSON.stringify({ OFF: 5, HOLIDAY: 12, ECO: 17, COMFORT: 19 }),
    },
  },
];
