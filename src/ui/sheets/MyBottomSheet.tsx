import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
  BottomSheetView,
  useBottomSheetTimingConfigs,
} from "@gorhom/bottom-sheet";
import { NavigationContext } from "@react-navigation/native";
import {
  type PropsWithChildren,
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { useTranslation } from "react-i18next";
import { Keyboard, StyleSheet, View } from "react-native";
import { backButton } from "@/platform/backButton";
import { takeFocus } from "@/platform/focus";
import { colors } from "@/theme";
import { useHold } from "../page/Hold";
import { OverPage } from "../page/OverPage";
import { READING_WIDTH } from "../page/readingWidth";
import { usePageInFront } from "../page/usePageInFront";
import { openSheets } from "./PagesBehindSheets";
import { type SheetHandle, SteadySheet } from "./SteadySheet";

export type BottomSheetRef = RefObject<SheetHandle | null>;

interface MyBottomSheetProps {
  /** Opens the sheet with `present()` and closes it with `dismiss()`. */
  myRef?: BottomSheetRef;
  /** Told 0 when the sheet has opened and -1 when it has closed. */
  cbIndexZero?: (index: number) => void;
  /** Whether dragging the content moves the sheet; true when not given. */
  enabledGesture?: boolean;
  /** What the sheet is about, for screen readers. */
  title?: string;
  children?: ReactNode;
}

/** A sheet that slides up from the bottom, as high as its content. */
export function MyBottomSheet({
  myRef,
  cbIndexZero,
  enabledGesture = true,
  title,
  children,
}: MyBottomSheetProps) {
  const { t } = useTranslation();
  const [sheet] = useState(() => new SteadySheet());
  useImperativeHandle(myRef, () => sheet, [sheet]);
  const [isOpen, setOpen] = useState(false);
  const panel = useRef<View>(null);
  const isInFront = usePageInFront();
  useHold(openSheets, isOpen && isInFront);
  const page = useContext(NavigationContext);
  // Sheets are drawn above all pages, where nobody knows theirs.
  const [Layer] = useState(() => ({ children }: PropsWithChildren) => (
    <NavigationContext value={page}>
      <OverPage>{children}</OverPage>
    </NavigationContext>
  ));
  useEffect(() => {
    if (isOpen && isInFront) takeFocus(panel.current);
  }, [isOpen, isInFront]);
  const animationConfigs = useBottomSheetTimingConfigs({ duration: 150 });

  useEffect(() => {
    if (!isOpen || !isInFront) return;
    return backButton.subscribe(() => {
      sheet.dismiss();
      return true;
    });
  }, [isOpen, isInFront, sheet]);

  const Backdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        onPress={sheet.dismiss}
        accessibilityLabel={t("translation:CLOSE")}
        accessibilityHint=""
      />
    ),
    [sheet, t],
  );

  const follow = (index: number) => {
    if (index >= 0) {
      setOpen(true);
      sheet.onOpened();
    }
    cbIndexZero?.(index);
  };
  const move = (from: number, to: number) => {
    // The keyboard leaves with the sheet, not after it.
    if (to < 0) Keyboard.dismiss();
    sheet.onAnimate(from, to);
  };
  const finish = useCallback(() => {
    setOpen(false);
    sheet.onClosed();
  }, [sheet]);

  const modal = (
    <BottomSheetModal
      ref={sheet.modal}
      containerComponent={Layer}
      enableDynamicSizing
      handleComponent={null}
      backgroundComponent={null}
      backdropComponent={Backdrop}
      animationConfigs={animationConfigs}
      enableContentPanningGesture={enabledGesture}
      // As one element for screen readers, the sheet would hide what it holds.
      accessible={false}
      accessibilityRole="none"
      accessibilityLabel=""
      onAnimate={move}
      onChange={follow}
      onDismiss={finish}
    >
      <BottomSheetView style={styles.view}>
        <View ref={panel} role="dialog" aria-modal aria-label={title} tabIndex={-1} style={styles.panel}>
          {children}
        </View>
      </BottomSheetView>
    </BottomSheetModal>
  );
  // Drawn anew while it leaves, it could stay behind out of sight, and would never open again.
  const drawn = useRef(modal);
  if (!sheet.isClosing) drawn.current = modal;
  return drawn.current;
}

const styles = StyleSheet.create({
  view: { backgroundColor: "transparent" },
  panel: {
    width: "100%",
    maxWidth: READING_WIDTH,
    alignSelf: "center",
    minHeight: 220,
    outlineWidth: 0,
    outlineStyle: "solid",
    backgroundColor: colors.white,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
  },
});
