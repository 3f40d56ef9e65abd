import { pathData } from "./path";
import type { Shape } from "./shape";

const root = (viewBox: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${content}</svg>`;

/** A drawing without a colour of its own: the component that shows it colours it. */
export const icon = (...parts: Shape[]) => root("0 0 48 48", `<path d="${pathData(parts.flat())}"/>`);

/** Like `icon`, for devices. The cloud's own pictures use these classes to mark shapes that may be recoloured. */
export const deviceIcon = (...parts: Shape[]) =>
  root("0 0 48 48", `<path class="changeme colorizeme" d="${pathData(parts.flat())}"/>`);

/** A drawing in a box of another size. */
export const iconIn = (size: number, ...parts: Shape[]) =>
  root(`0 0 ${size} ${size}`, `<path d="${pathData(parts.flat())}"/>`);

/** A colour and the shapes painted in it. Without a colour, the shapes get the caller's. */
export type Layer = readonly [color: string | undefined, ...parts: Shape[]];

export const layered = (viewBox: string, layers: readonly Layer[]) =>
  root(
    viewBox,
    layers
      .map(([color, ...parts]) => `<path${color ? ` fill="${color}"` : ""} d="${pathData(parts.flat())}"/>`)
      .join(""),
  );
