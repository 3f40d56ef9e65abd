import type { AnimationDocument } from "../types";

const blank = (nm: string, w: number, h: number, fr: number, op: number): AnimationDocument => ({
  v: "4.8.0",
  nm,
  fr,
  ip: 0,
  op,
  w,
  h,
  ddd: 0,
  assets: [],
  layers: [],
});

export const bleSearchAnimation = blank("Comp 1", 1000, 1000, 60, 921);
export const creationInProgressAnimation = blank("creation-en-cours", 335, 250, 25, 75);
export const gateLeafAnimations = {
  left: blank("porte 1", 100, 80, 25, 250),
  right: blank("porte 2", 100, 80, 25, 250),
};
export const notificationHintAnimation = blank("Comp 1", 1080, 900, 29.97, 42);
/** A check mark that draws itself; played once at the end of a wizard. */
export const validationAnimation = blank("validation", 200, 200, 60, 60);
/** A house that builds itself, while a product is registered. */
export const houseLoaderAnimation = blank("house", 200, 200, 60, 120);
/** A call that is being set up. */
export const connectingAnimation = blank("connecting", 200, 200, 60, 120);
/** A light that flashes on a motor's board. */
export const flashingCircleAnimation = blank("flashing circle", 200, 200, 60, 60);
/** Wi-Fi waves, while a board joins the network. */
export const wifiAnimation = blank("wifi", 200, 200, 60, 120);
