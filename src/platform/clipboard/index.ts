import { setStringAsync } from "expo-clipboard";

/** Resolves to whether the text lies there now. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
