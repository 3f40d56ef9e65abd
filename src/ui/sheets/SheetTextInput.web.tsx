/** Browsers shrink the page above the keyboard by themselves, and lack what the sheet's own field asks of them. */
export { TextInput as SheetTextInput } from "react-native";
