import { type JsxAST, parse, SvgAst } from "react-native-svg";

interface SvgDrawingProps {
  /** One complete SVG document. Without one nothing is drawn. */
  document?: string;
  /** Colours every shape that has no fill of its own. */
  fill?: string;
  width?: number | string;
  height?: number | string;
  viewBox?: string;
  preserveAspectRatio?: string;
}

/** A list draws the same few icons on every row, so each document is parsed once. */
const parsed = new Map<string, JsxAST | null>();

function parsedOnce(document: string) {
  let ast = parsed.get(document);
  if (ast === undefined) {
    ast = parse(document);
    parsed.set(document, ast);
  }
  return ast;
}

/** Draws an icon document; what the caller gives (size, view box, fill) replaces the document's own. */
export function SvgDrawing({ document, ...root }: SvgDrawingProps) {
  if (!document) return null;
  return <SvgAst ast={parsedOnce(document)} override={root} />;
}
