import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { space } from "@/theme";
import { Button, type ButtonProps } from "../buttons/Button";
import { H1, P } from "../text/textElements";
import { dialogTitle } from "./dialogTitle";

export interface ModalButton
  extends Pick<ButtonProps, "altStyle" | "noBorder" | "bgColor" | "titleColor" | "roundFull"> {
  label: string;
  // biome-ignore lint/suspicious/noExplicitAny: buttons of one list may have ids of different types.
  callback?: (id: any) => void;
  id?: unknown;
}

export interface ModalContentProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: ReactNode;
  descriptionStyle?: StyleProp<TextStyle>;
  illustration?: ReactNode;
  illustrationPos?: "top" | "afterTitle" | "afterDescription";
  buttons?: readonly ModalButton[];
  /** Comes first, above the picture and the title. */
  warning?: ReactNode;
}

/** The body of a modal card: picture, heading, text and a column of buttons. */
export function ModalContent({
  title,
  titleStyle,
  description,
  descriptionStyle,
  illustration,
  illustrationPos = "top",
  buttons,
  warning,
}: ModalContentProps) {
  const picture = (position: typeof illustrationPos) =>
    illustration && position === illustrationPos ? (
      <View style={styles.illustration}>{illustration}</View>
    ) : null;

  return (
    <View>
      {warning}
      {picture("top")}
      {title ? (
        <H1 {...dialogTitle} style={[styles.title, titleStyle]}>
          {title}
        </H1>
      ) : null}
      {picture("afterTitle")}
      {description ? (
        <P {...(!title && dialogTitle)} style={descriptionStyle}>
          {description}
        </P>
      ) : null}
      {picture("afterDescription")}
      {buttons && (
        <View style={[styles.buttons, illustrationPos !== "afterDescription" && styles.apart]}>
          {buttons.map(({ label, callback, id, ...look }) => (
            <Button key={label} title={label} id={id} onPress={callback} {...look} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  illustration: { width: "100%", height: 180, alignItems: "center", justifyContent: "center" },
  title: { marginBottom: space.s },
  buttons: { gap: space.m },
  apart: { marginTop: space.xxl },
});
