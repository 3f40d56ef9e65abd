/** A text field that its sheet keeps above the keyboard. */
export { BottomSheetTextInput as SheetTextInput } from "@gorhom/bottom-sheet";
