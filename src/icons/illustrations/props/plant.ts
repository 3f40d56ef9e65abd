import type { Layer } from "../../kit/document";
import { area, block, line } from "../../kit/ink";
import { paint } from "../colors";

// The potted plant beside every scene; each leaf turns about its base in the mouth of the pot.

const light = (outline: string, vein: string): Layer[] => [
  [paint.green, area(outline)],
  [paint.greenDark, line(outline, 0, 0.9), line(vein, 0, 0.9)],
];
const dark = (outline: string, vein: string): Layer[] => [
  [paint.greenDark, area(outline)],
  [paint.navy, line(outline, 0, 0.9), line(vein, 0, 0.9)],
];

/** From front to back. */
export const leaves = (): Layer[][] => [
  dark("M77.7 216C78 198 90 180 113 175C112 196 98 212 77.7 216Z", "M79 214C86 202 95 190 106 181"),
  light("M76.9 222C68 200 68 172 78 149C88 172 86 200 76.9 222Z", "M77 214C77.5 198 78 180 78 163"),
  light("M74.9 218C56 200 46 168 52 136C70 160 78 190 74.9 218Z", "M73.5 212C67 192 60 170 55 150"),
  light("M72 222C52 214 36 192 32 161C54 170 70 194 72 222Z", "M69 215C60 198 48 182 38 170"),
  dark("M72 214.6C54 216 36 210 21 196C42 190 62 198 72 214.6Z", "M68 212.5C54 208 40 202 28 197.5"),
];

export const pot = (): Layer[] => [
  [paint.navy, area("M61.5 215H86L83 235.6A2.3 2.3 0 0 1 80.7 237.6H66.8A2.3 2.3 0 0 1 64.5 235.6Z")],
  [paint.slate, block(60, 212, 27.5, 6.5, 1.5)],
];

export const plant = (): Layer[] => [...leaves().reverse().flat(), ...pot()];
