import { BottomSheetTextInput, useBottomSheetInternal } from "@gorhom/bottom-sheet";
import type { ComponentRef } from "react";
import { TextInput, type TextInputProps } from "react-native";

interface SheetTextInputProps extends TextInputProps {
  ref?: React.Ref<ComponentRef<typeof BottomSheetTextInput>>;
}

/** A text field that its sheet keeps above the keyboard. The sheet's own field fails on a plain page. */
export function SheetTextInput(props: SheetTextInputProps) {
  const isInSheet = useBottomSheetInternal(true) !== null;
  return isInSheet ? <BottomSheetTextInput {...props} /> : <TextInput {...(props as TextInputProps)} />;
}
