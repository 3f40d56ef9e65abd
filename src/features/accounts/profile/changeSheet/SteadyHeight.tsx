import { type ReactNode, useState } from "react";
import { View } from "react-native";

/**
 * Grows with its content but never shrinks. A sheet whose content changes its height twice in a moment, as when a
 * request fails at once, stays hanging between two places.
 */
export function SteadyHeight({ children }: { children: ReactNode }) {
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View
      style={{ minHeight }}
      onLayout={({ nativeEvent }) =>
        setMinHeight((known) => Math.max(known, Math.floor(nativeEvent.layout.height)))
      }
    >
      {children}
    </View>
  );
}
