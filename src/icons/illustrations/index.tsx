import { SvgDrawing } from "../SvgDrawing";
import { type IllustrationName, illustrationDocuments } from "./scenes";

export type { IllustrationName };

interface IllustrationProps {
  name: IllustrationName;
  width?: number | string;
  height?: number | string;
}

/** A picture in its own colours, 335 wide by 250 high, drawn whole and centred in its box. */
export function Illustration({ name, width = "100%", height = "100%" }: IllustrationProps) {
  return (
    <SvgDrawing
      document={illustrationDocuments[name]}
      width={width}
      height={height}
      preserveAspectRatio="xMidYMid meet"
    />
  );
}
