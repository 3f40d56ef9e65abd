import { type ReactNode, useEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet } from "react-native";
import { useGlobalModal } from "@/app/contexts/GlobalModalContext";
import { backButton } from "@/platform/backButton";
import { CloseButton } from "./CloseButton";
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
    <Pressable style={styles.page} accessible={false} focusable={false} onPress={() => undefined}>
      <CloseButton onPress={close} />
      <ScrollView contentContainerStyle={styles.inner}>
        {children}
        <ModalContent {...content} />
      </ScrollView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { width: "100%", height: "100%", backgroundColor: "white", padding: 16, cursor: "auto" },
  inner: { paddingHorizontal: 8, paddingBottom: 8 },
});
