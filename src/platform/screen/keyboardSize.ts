import { NativeModule, requireOptionalNativeModule } from "expo";

declare class KeyboardSize extends NativeModule<{ resize(event: { height: number }): void }> {}

/** The project's own native module, in `modules/keyboard`. iOS opens the keyboard anew instead. */
const native = requireOptionalNativeModule<KeyboardSize>("KeyboardSize");

/** Tells the height of a keyboard that is open, now and whenever it changes. */
export function followKeyboard(listener: (height: number) => void): () => void {
  const subscription = native?.addListener("resize", ({ height }) => listener(height));
  return () => subscription?.remove();
}
