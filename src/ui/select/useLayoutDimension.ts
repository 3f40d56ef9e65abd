import { useCallback, useState } from "react";
import type { LayoutChangeEvent } from "react-native";

interface Dimension {
  width: number;
  height: number;
}

/** The first size that a view is laid out with; 0 until then. */
export function useLayoutDimension() {
  const [dimension, setDimension] = useState<Dimension | 0>(0);
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    if (width > 0) setDimension((known) => known || { width, height });
  }, []);
  return { dimension, onLayout };
}
