import { setStringAsync } from "expo-clipboard";

/** Resolves to whether the text was copied. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
