import { boardActions, does } from "./actions";
import type { Device } from "./device";
import { positionOf, travel } from "./travel";
import type { DeviceKind } from "./types";

/** The board has one command, as a push-button has: it opens what is closed and closes what is open. */
function impulse(device: Device): void {
  const status = device.get("status");
  const from = status === "open" ? 100 : status === "closed" ? 0 : positionOf(device, 0);
  const closes = status === "open" || status === "opening";
  device.report({ status: closes ? "closing" : "opening" });
  travel(device, from, {
    to: closes ? 0 : 100,
    fullTravel: 8000,
    onArrival: () => device.report({ status: closes ? "closed" : "open" }),
  });
}

export const homeGateways: DeviceKind[] = [
  {
    typeName: "Orbelle_482350",
    className: "Gate",
    path: "gate/orbelle",
    img: "gate",
    traits: ["Open"],
    statuses: { status: "closed", product_status: "ready", board_model: "QVN-482350" },
    isNumbered: true,
    waitsForBoard: true,
    actions: { OPEN: does(impulse), ...boardActions },
    deeds: { "press the remote": impulse },
  },
];
