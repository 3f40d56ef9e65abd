import type { ReactNode } from "react";
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colors, space } from "@/theme";
import { READING_WIDTH } from "../page/readingWidth";
import { CloseButton } from "./CloseButton";
import { useGlobalModal } from "./GlobalModalContext";
import { ModalContent, type ModalContentProps } from "./ModalContent";

export interface ModalContainerProps extends ModalContentProps {
  hideCloseButton?: boolean;
  /** Style of the inner area. */
  extraStyles?: StyleProp<ViewStyle>;
  /** Free content above the body. */
  children?: ReactNode;
}

/** The card that the app-wide modal shows: its close button cancels the modal. */
export function ModalContainer({
  hideCloseButton = false,
  extraStyles,
  children,
  ...content
}: ModalContainerProps) {
  const { cancel } = useGlobalModal();
  return (
    // Takes the taps that would otherwise reach the backdrop and cancel the modal.
    <Pressable style={styles.card} accessible={false} tabIndex={-1} onPress={() => undefined}>
      {hideCloseButton ? <View style={styles.strip} /> : <CloseButton onPress={cancel} />}
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.inner, extraStyles]}
        keyboardShouldPersistTaps="handled"
        bounces={false}
      >
        {children}
        <ModalContent {...content} />
      </ScrollView>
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
    padding: space.l,
    cursor: "auto",
  },
  strip: { height: 24 },
  // No higher than its content, until the screen is full.
  scroll: { flexGrow: 0 },
  inner: { paddingHorizontal: space.s, paddingBottom: space.s },
});
