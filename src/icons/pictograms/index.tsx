import type { ComponentType } from "react";
import { SvgDrawing } from "../SvgDrawing";
import { type PictogramName, pictogramDocuments, pictogramNames } from "./drawings";

export type { PictogramName };

interface PictogramProps {
  color?: string;
  /** Side of the square; without one the pictogram fills its parent view. */
  size?: number;
}

export type Pictogram = ComponentType<PictogramProps>;

function pictogram(name: PictogramName): Pictogram {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each name, while the module loads
  function Drawing({ color = "#000000", size }: PictogramProps) {
    const side = size ?? "100%";
    return <SvgDrawing document={pictogramDocuments[name]} fill={color} width={side} height={side} />;
  }
  Drawing.displayName = name;
  return Drawing;
}

/** The small one-colour drawings of buttons, sliders and lines, as components that take a colour. */
export const pictograms = Object.fromEntries(pictogramNames.map((name) => [name, pictogram(name)])) as Record<
  PictogramName,
  Pictogram
>;
