import { ElementType, parseDocument } from "htmlparser2";
import { type ReactNode, useMemo, useState } from "react";
import { Image, StyleSheet, type TextProps, type TextStyle, View } from "react-native";
import { findEntry } from "@/config/findEntry";
import { colors, fontSizes, Text } from "@/theme";
import { boldItalicFamily } from "../fonts/families";
import { type TagStyles, tagStyles } from "./tagStyles";

type Node = ReturnType<typeof parseDocument>["children"][number];

interface HTMLTextStyles {
  base?: TextStyle;
  [tag: string]: TextStyle | undefined;
}

interface HTMLTextProps {
  source?: string;
  styles?: HTMLTextStyles;
  /** Props of every text piece. */
  textProps?: TextProps;
  /** Takes the address of a link that is pressed. */
  onPress?: (address: string) => void;
}

interface Drawing extends Pick<HTMLTextProps, "textProps" | "onPress"> {
  sheet: TagStyles;
  styles: HTMLTextStyles;
}

/** Texts may come from the cloud: a link in them may open a page, a mail or a call, but run nothing. */
const SAFE_LINK = /^(https?|mailto|tel):/i;
/** For the same reason a picture has to be part of the text: none is ever fetched. */
const INLINE_PICTURE = /^data:image\//i;

/** Takes the names of the enclosing tags, the innermost first. */
function textStyle([parent, grandparent]: readonly string[], { sheet, styles }: Drawing): TextProps["style"] {
  const isBoldItalic = (parent === "i" && grandparent === "b") || (parent === "b" && grandparent === "i");
  return [
    defaults.text,
    styles.base,
    findEntry(sheet, grandparent),
    findEntry(sheet, parent),
    findEntry(styles, parent),
    isBoldItalic && { fontFamily: boldItalicFamily },
  ];
}

function drawNode(
  node: Node,
  index: number,
  siblings: Node[],
  tags: readonly string[],
  drawing: Drawing,
): ReactNode {
  const { sheet, textProps, onPress } = drawing;
  const isLast = index === siblings.length - 1;

  if (node.type === ElementType.Text) {
    return (
      <Text key={index} {...textProps} style={tags.length > 0 && textStyle(tags, drawing)}>
        {node.data}
      </Text>
    );
  }
  if (node.type !== ElementType.Tag) return null;

  if (node.name === "img") {
    const { src = "", width, height } = node.attribs;
    const size = { width: Number(width), height: Number(height) };
    if (!INLINE_PICTURE.test(src) || !(size.width > 0 && size.height > 0)) return null;
    return <Image key={index} source={{ uri: src }} style={size} />;
  }

  const children = drawNodes(node.children, [node.name, ...tags], drawing);
  if (node.name === "li") {
    return (
      <Text key={index} {...textProps} style={sheet.li}>
        {"\n• "}
        {children}
        {isLast && "\n"}
      </Text>
    );
  }

  const address = node.name === "a" ? node.attribs.href?.trim() : undefined;
  const isSpacedParagraph = node.name === "p" && !isLast && node.children.length > 0;
  const link = address &&
    SAFE_LINK.test(address) && { role: "link" as const, onPress: () => onPress?.(address) };
  return (
    <Text key={index} {...textProps} {...link} style={isSpacedParagraph && sheet.p}>
      {children}
    </Text>
  );
}

function drawNodes(nodes: Node[], tags: readonly string[], drawing: Drawing): ReactNode[] {
  return nodes.map((node, index) => drawNode(node, index, nodes, tags, drawing));
}

/** Draws a text with light HTML markup. Its top-level parts are blocks, one under the other. */
export function HTMLText({ source = "", styles = {}, textProps, onPress }: HTMLTextProps) {
  const sheet = tagStyles();
  // While the source is empty, the last text stays.
  const [shown, setShown] = useState(source);
  if (source && source !== shown) setShown(source);
  const nodes = useMemo(() => parseDocument(shown).children, [shown]);

  if (!sheet) return <Text style={defaults.notice}>HTMLText n'est pas initialisé !!!</Text>;
  return <View>{drawNodes(nodes, [], { sheet, styles, textProps, onPress })}</View>;
}

const defaults = StyleSheet.create({
  text: { fontSize: fontSizes.large, color: colors.black, lineHeight: 32 },
  notice: { color: colors.red, fontWeight: "bold" },
});
