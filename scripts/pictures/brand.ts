import { type Layer, layered } from "@/icons/kit/document";
import { block, line } from "@/icons/kit/ink";
import { scale } from "@/icons/kit/shape";

export const NIGHT = "#23264A";
const AMBER = "#FFAA0B";

/** The K of the name: a gatepost, and a leaf that stands open. */
const mark = (size: number, post: string, leaf: string): Layer[] => [
  [post, scale(line("M15.5 10.5V37.5", 0, 7), size)],
  [leaf, scale(line("M34.5 10.5L22.5 24L34.5 37.5", 0, 7), size)],
];

const square = (...layers: Layer[]) => layered("0 0 48 48", layers);

export const appIcon = () => square([NIGHT, block(0, 0, 48, 48)], ...mark(0.95, "#FFFFFF", AMBER));
export const favicon = () => square([NIGHT, block(0, 0, 48, 48, 10)], ...mark(1.05, "#FFFFFF", AMBER));
/** Android cuts its icons to any form within the middle two thirds. */
export const adaptiveIcon = () => square(...mark(0.66, "#FFFFFF", AMBER));
export const singleColorIcon = () => square(...mark(0.66, "#FFFFFF", "#FFFFFF"));
/** Notifications show it small, so it fills its frame. */
export const notificationIcon = () => square(...mark(1.2, "#FFFFFF", "#FFFFFF"));
/** Newer phones show it in a circle. */
export const splash = () => square(...mark(0.8, "#FFFFFF", AMBER));
