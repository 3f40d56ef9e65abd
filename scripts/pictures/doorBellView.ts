import { at } from "@/icons/illustrations/canvas";
import { paint } from "@/icons/illustrations/colors";
import { plant } from "@/icons/illustrations/props/plant";
import { qrDots } from "@/icons/illustrations/props/things";
import { type Layer, layered } from "@/icons/kit/document";
import { block, disc } from "@/icons/kit/ink";
import { move } from "@/icons/kit/shape";

const plate: Layer[] = [
  [paint.slateLight, block(-35, -42, 70, 94, 9)],
  [paint.white, block(-35, -46, 70, 94, 9)],
  [paint.navy, move(qrDots(50), 0, -9)],
  [paint.slatePale, block(-16, 29, 32, 5, 2.5)],
];

const view: Layer[] = [
  [paint.amberPale, block(0, 0, 240, 240)],
  [paint.white, block(-6, 26, 66, 190, 4)],
  [paint.slate, block(-12, 32, 66, 184, 3)],
  [paint.sky, block(-2, 48, 42, 62, 3)],
  [paint.amber, disc(43, 132, 4)],
  [paint.mist, block(0, 212, 240, 28)],
  ...at(plant(), 130, 40, 0.8),
  ...at(plate, 120, 78),
];

/** A door bell beside its door. It stays whole where a tall or a wide place shows only the picture's middle. */
export const doorBellView = () => layered("0 0 240 240", view);
