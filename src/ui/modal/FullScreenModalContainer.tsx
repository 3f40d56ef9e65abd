import { type ReactNode, useEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { backButton } from "@/platform/backButton";
import { READING_WIDTH } from "../page/readingWidth";
import { CloseButton } from "./CloseButton";
import { useGlobalModal } from "./GlobalModalContext";
import { ModalContent, type ModalContentProps } from "./ModalContent";

interface FullScreenModalContainerProps
  extends Pick<ModalContentProps, "title" | "description" | "illustration" | "buttons"> {
  /** Runs on the phone's back button, before the card closes. */
  doBackHandler?: () => void;
  children?: ReactNode;
}

/** A modal page that fills the screen and takes over the phone's back button. */
export function FullScreenModalContainer({
  doBackHandler,
  children,
  ...content
}: FullScreenModalContainerProps) {
  const { close } = useGlobalModal();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const onBack = useRef(() => {});
  onBack.current = () => {
    doBackHandler?.();
    close();
  };

  useEffect(
    () =>
      backButton.subscribe(() => {
        onBack.current();
        return true;
      }),
    [],
  );

  return (
    <Pressable
      style={[styles.page, { height, paddingTop: 16 + top, paddingBottom: 16 + bottom }]}
      accessible={false}
      tabIndex={-1}
      onPress={() => undefined}
    >
      <CloseButton onPress={close} />
      <ScrollView contentContainerStyle={styles.inner}>
        {children}
        <ModalContent {...content} />
      </ScrollView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { width: "100%", backgroundColor: "white", paddingHorizontal: 16, cursor: "auto" },
  inner: {
    width: "100%",
    maxWidth: READING_WIDTH,
    alignSelf: "center",
    paddingHorizontal: 8,
    paddingBottom: 8,
  },
});
