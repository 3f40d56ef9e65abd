import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
  BottomSheetView,
  useBottomSheetTimingConfigs,
} from "@gorhom/bottom-sheet";
import { type ReactNode, type RefObject, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { backButton } from "@/platform/backButton";
import { READING_WIDTH } from "../page/readingWidth";

export type BottomSheetRef = RefObject<BottomSheetModal | null>;

interface MyBottomSheetProps {
  /** Opens the sheet with `present()` and closes it with `dismiss()`. */
  myRef?: BottomSheetRef;
  /** Told 0 when the sheet has opened and -1 when it has closed. */
  cbIndexZero?: (index: number) => void;
  /** Whether dragging the content moves the sheet; true when not given. */
  enabledGesture?: boolean;
  children?: ReactNode;
}

function Backdrop(props: BottomSheetBackdropProps) {
  return <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} pressBehavior="close" />;
}

/** A sheet that slides up from the bottom, as high as its content. */
export function MyBottomSheet({ myRef, cbIndexZero, enabledGesture = true, children }: MyBottomSheetProps) {
  const ownRef = useRef<BottomSheetModal>(null);
  const sheet = myRef ?? ownRef;
  const [isOpen, setOpen] = useState(false);
  const animationConfigs = useBottomSheetTimingConfigs({ duration: 150 });

  useEffect(() => {
    if (!isOpen) return;
    return backButton.subscribe(() => {
      sheet.current?.dismiss();
      return true;
    });
  }, [isOpen, sheet]);

  return (
    <BottomSheetModal
      ref={sheet}
      enableDynamicSizing
      handleComponent={null}
      backgroundComponent={null}
      backdropComponent={Backdrop}
      animationConfigs={animationConfigs}
      enableContentPanningGesture={enabledGesture}
      android_keyboardInputMode="adjustResize"
      // As one element for screen readers, the sheet would hide what it holds.
      accessible={false}
      accessibilityRole="none"
      accessibilityLabel=""
      onChange={(index) => {
        setOpen(index >= 0);
        cbIndexZero?.(index);
      }}
    >
      <BottomSheetView style={styles.view}>
        <View style={styles.panel}>{children}</View>
      </BottomSheetView>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  view: { backgroundColor: "transparent" },
  panel: {
    width: "100%",
    maxWidth: READING_WIDTH,
    alignSelf: "center",
    minHeight: 220,
    backgroundColor: "white",
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
  },
});
