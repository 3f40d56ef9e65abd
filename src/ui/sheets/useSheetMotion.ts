import { useEffect, useMemo, useRef } from "react";
import type { LayoutChangeEvent } from "react-native";
import { Gesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

const MOTION = { duration: 150 };
/** A sheet closes if it is pulled down by this part of its height, or at this speed (px/s). */
const FAR = 1 / 3;
const FAST = 800;

interface SheetMotion {
  isWanted: boolean;
  canBePulled: boolean;
  close: () => void;
  /** Called when the sheet has come up or gone. */
  onRest: (isOpen: boolean) => void;
}

/** Moves a sheet up and down, by itself and under the finger. Only its offset is animated, never its layout. */
export function useSheetMotion({ isWanted, canBePulled, close, onRest }: SheetMotion) {
  /** From 0, with the sheet in its place, to 1, with it out of sight. */
  const hidden = useSharedValue(1);
  const height = useSharedValue(0);
  const scrolled = useSharedValue(0);
  /** Whether the sheet has come up. Before that it can't be pulled, because `onRest` would then never be called. */
  const isUp = useSharedValue(false);
  const isPulled = useSharedValue(false);
  const latest = useRef({ close, onRest });
  latest.current = { close, onRest };

  useEffect(() => {
    const tellRest = () => latest.current.onRest(isWanted);
    isUp.value = false;
    isPulled.value = false;
    hidden.value = withTiming(isWanted ? 0 : 1, MOTION, (isThere) => {
      if (!isThere) return;
      isUp.value = isWanted;
      scheduleOnRN(tellRest);
    });
  }, [isWanted, hidden, isUp, isPulled]);

  const { pull, pulled } = useMemo(() => {
    const tellClose = () => latest.current.close();
    const scroll = Gesture.Native();
    const pull = Gesture.Pan()
      .enabled(canBePulled)
      .activeOffsetY(10)
      .failOffsetY(-10)
      .simultaneousWithExternalGesture(scroll)
      .onStart(() => {
        isPulled.value = isUp.value && scrolled.value <= 0;
      })
      .onUpdate(({ translationY }) => {
        if (isPulled.value) hidden.value = Math.max(0, translationY / height.value);
      })
      .onEnd(({ velocityY }) => {
        if (!isPulled.value) return;
        if (hidden.value > FAR || velocityY > FAST) scheduleOnRN(tellClose);
        else hidden.value = withTiming(0, MOTION);
      });
    const follow = (offset: number) => {
      scrolled.value = offset;
    };
    return { pull, pulled: { scroll, follow } };
  }, [canBePulled, hidden, height, scrolled, isUp, isPulled]);

  return {
    pull,
    pulled,
    panel: useAnimatedStyle(() => ({
      opacity: height.value > 0 ? 1 : 0,
      transform: [{ translateY: hidden.value * height.value }],
    })),
    backdrop: useAnimatedStyle(() => ({ opacity: 1 - hidden.value })),
    measure: ({ nativeEvent }: LayoutChangeEvent) => {
      height.value = nativeEvent.layout.height;
    },
  };
}
