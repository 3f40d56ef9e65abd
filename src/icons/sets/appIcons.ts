/*
 * Holds the icons of the interface itself, most of them shared sign drawings wrapped in the
 * standard box, with a few drawn here in boxes of their own size. useIcon searches this table
 * before those of states and devices, so a name added here hides the same name in either of them.
 * getObjectIcon does not consult it: a device reaches these icons through the image name in its
 * record.
 */
import * as signs from "../drawings/signs";
import { sunHalf } from "../drawings/sky";
import { icon, iconIn, layered } from "../kit/document";
import { iconTable } from "../kit/iconTable";
import { arcLine, disc, frame, line, ring } from "../kit/ink";
import { scale } from "../kit/shape";

/**
 * The interface's own icons. Their boxes differ in size, because the screens' layouts rely on them. A device's record
 * may name one as its picture, so that a name stays as it is even if no screen uses it.
 */
export const appIcons = iconTable({
  "archive-next": () => icon(signs.skipNext()),
  "archive-previous": () => icon(signs.skipPrevious()),
  // The ring's radius runs to the middle of its line: 45.5 plus half of 9 is 50, so it just
  // touches the edge of the 100-unit box. The dial's arc goes from 140 to 400 degrees, past 360,
  // so that its 260 degrees are one unbroken line.
  barometer: () =>
    iconIn(
      100,
      ring(50, 50, 45.5, 9),
      arcLine(50, 50, 29, 140, 400, 5.5),
      line("M50 50L63 37", 0, 7),
      disc(50, 50, 7),
    ),
  bell: () => icon(signs.bell()),
  "clock-48": () => icon(signs.clockFace()),
  // Half of the box is 27.85, which is the centre and also the ring's outer edge: 25.35 plus half
  // of 5. Change the box and these numbers must change with it.
  clock: () => iconIn(55.7, ring(27.85, 27.85, 25.35, 5), line("M27.85 13V27.85H39", 0, 5)),
  "contact-phone": () => icon(signs.handsetLarge()),
  edit: () => icon(signs.pencilOnCircle()),
  "external-link-thin": () => icon(signs.linkOutThin()),
  "external-link": () => icon(signs.linkOut()),
  // The open line draws just the top and right edges of a second picture, which seems to lie
  // behind the framed one.
  gallery: () =>
    iconIn(
      49,
      frame(5.5, 13.5, 30.5, 28, 4),
      line("M13 7.5H39.5A4 4 0 0 1 43.5 11.5V35"),
      ring(20.8, 23.3, 3.8),
      line("M12.5 35.5C13.8 32.3 16.5 31 20.8 31C25 31 27.7 32.3 29 35.5"),
    ),
  mapLocation: () => icon(signs.mapPin()),
  "menu-account": () => iconIn(47.31, signs.personInCircle(19.5)),
  "menu-help": () => icon(ring(24, 24, 19.5), signs.questionMark()),
  "minus-circle": () => icon(signs.minusInCircle()),
  pedestrian: () => icon(signs.pedestrian()),
  "phone-call": () => icon(signs.handsetUp()),
  "phone-hangup": () => icon(signs.handsetDown()),
  "photo-camera": () => layered("0 0 48 48", [["#221f20", signs.photoCamera()]]),
  "plus-circle": () => icon(signs.plusInCircle()),
  settings: () => icon(signs.gear()),
  // The half sun is drawn in 48 units and enlarged by 512 / 48, about 10.67, to fill its box: a
  // point at 24 lands at 256.
  sunrise: () => iconIn(512, scale(sunHalf("up"), 512 / 48, [0, 0])),
  sunset: () => iconIn(512, scale(sunHalf("down"), 512 / 48, [0, 0])),
  "thermostat-absence": () => icon(signs.suitcase()),
  "thermostat-boost": () => icon(signs.rocket()),
  "thermostat-manual": () => icon(signs.handPointing()),
  tick: () => icon(signs.check()),
  trash: () => icon(signs.trashBin()),
  user: () => icon(signs.personInCircle(21.5)),
  voiture: () => icon(signs.carFront()),
});
