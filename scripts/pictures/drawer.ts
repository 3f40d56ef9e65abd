import * as devices from "@/icons/drawings/devices";
import * as openings from "@/icons/drawings/openings";
import * as signs from "@/icons/drawings/signs";
import { paint } from "@/icons/illustrations/colors";
import { layered } from "@/icons/kit/document";
import { solid } from "@/icons/kit/ink";
import { onCircle, polygon, type Shape } from "@/icons/kit/shape";

const star = () => {
  const corners = Array.from({ length: 10 }, (_, index) =>
    onCircle([24, 25.5], index % 2 ? 9.5 : 21, index * 36 - 90),
  );
  return solid(polygon(corners, 2.5));
};

const pictures: Record<string, [string, () => Shape]> = {
  light: [paint.amber, devices.bulbLit],
  heater: [paint.coral, devices.radiatorOn],
  gate: [paint.slate, openings.gateClosed],
  plug: [paint.blue, devices.socket],
  shutter: [paint.green, openings.shutterMiddle],
  scenarios: [paint.coral, devices.clapperboardSign],
  add: [paint.green, signs.plusInCircle],
  settings: [paint.slate, signs.gear],
  about: [paint.blue, signs.infoInCircle],
  power: [paint.coral, signs.powerSign],
  home: [paint.amber, signs.house],
  user: [paint.slate, signs.person],
  notifications: [paint.amber, signs.bellLarge],
  star: [paint.amber, star],
};

/** The drawer menu's pictures, in their own colours. */
export const drawerDocuments = () =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, [color, shape]]) => [
      name,
      layered("0 0 48 48", [[color, shape()]]),
    ]),
  );
