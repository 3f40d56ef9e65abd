import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Pressable } from "@/platform/press";
import { colors, space } from "@/theme";
import { READING_WIDTH } from "../page/readingWidth";
import { ScrollBody } from "../page/ScrollBody";
import { useSettled } from "../press/useSettled";
import { CloseButton } from "./CloseButton";
import { useGlobalModal } from "./GlobalModalContext";
import { ModalContent, type ModalContentProps } from "./ModalContent";

export interface ModalContainerProps extends ModalContentProps {
  /** The dialog opens without the user's doing. It ignores early presses, which were meant for what it covers. */
  comesByItself?: boolean;
  hideCloseButton?: boolean;
  /** Style of the inner area. */
  extraStyles?: StyleProp<ViewStyle>;
  /** Free content above the body. */
  children?: ReactNode;
}

/** The card that the app-wide modal shows: its close button cancels the modal. */
export function ModalContainer({
  comesByItself,
  hideCloseButton = false,
  extraStyles,
  children,
  ...content
}: ModalContainerProps) {
  const { cancel } = useGlobalModal();
  const isSettled = useSettled(comesByItself);
  return (
    // Takes the taps that would otherwise reach the backdrop and cancel the modal.
    <Pressable
      style={styles.card}
      accessible={false}
      tabIndex={-1}
      pointerEvents={isSettled ? "auto" : "box-only"}
    >
      <View style={hideCloseButton ? styles.margin : styles.strip}>
        {!hideCloseButton && <CloseButton onPress={cancel} />}
      </View>
      <ScrollBody contentContainerStyle={[styles.inner, extraStyles]} bounces={false}>
        {children}
        <ModalContent {...content} />
      </ScrollBody>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: "100%",
    maxWidth: READING_WIDTH,
    alignSelf: "center",
    backgroundColor: colors.white,
    borderRadius: 16,
    overflow: "hidden",
    cursor: "auto",
  },
  margin: { height: space.xl },
  strip: { height: 24 + space.l, paddingTop: space.l, paddingHorizontal: space.l },
  inner: { paddingHorizontal: space.xl, paddingBottom: space.xl },
});
