import type { ComponentType } from "react";
import { type IconTable, iconTable } from "../kit/iconTable";
import { SvgDrawing } from "../SvgDrawing";

export interface PictogramProps {
  color?: string;
  /** Side of the square; without one the pictogram fills its holder. */
  size?: number;
}

export type Pictogram = ComponentType<PictogramProps>;

const names = [
  "user",
  "userSquare",
  "lock",
  "unlock",
  "car",
  "house",
  "gate",
  "door",
  "leftArrow",
  "rightArrow",
  "chevronLeft",
  "chevronRight",
  "hangUp",
  "incomingCall",
  "removedCall",
  "showVideo",
  "hideVideo",
  "volumeHigh",
  "clipboardExport",
  "copy",
  "eye",
  "eyeOff",
  "minimise",
  "maximise",
  "settings",
  "camera",
  "trash",
  "check",
  "close",
  "closeCircle",
  "stopCircle",
  "infoCircle",
  "danger",
  "dangerLine",
  "dot",
  "pause",
  "refresh",
  "wifi",
  "wifiOff",
  "homeWifi",
  "notification",
  "assistance",
  "security",
  "heater",
  "barometer",
  "sun",
  "moon",
  "wind",
  "sunLow",
  "flash",
  "frostFree",
  "logout",
  "shutterOpen",
  "shutterClosed",
] as const;

export type PictogramName = (typeof names)[number];

export const pictogramDocuments: IconTable = iconTable();

function pictogram(name: PictogramName): Pictogram {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each name, while the module loads
  function Drawing({ color = "#000000", size }: PictogramProps) {
    const side = size ?? "100%";
    return <SvgDrawing document={pictogramDocuments[name]} fill={color} width={side} height={side} />;
  }
  Drawing.displayName = name;
  return Drawing;
}

/** The small one-colour drawings that buttons, sliders and lines show, as components that take a colour. */
export const pictograms = Object.fromEntries(names.map((name) => [name, pictogram(name)])) as Record<
  PictogramName,
  Pictogram
>;
