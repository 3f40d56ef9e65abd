import { useEffect, useRef } from "react";
import { Gesture, type GestureTouchEvent, PointerType } from "react-native-gesture-handler";
import { scrolling } from "@/platform/scrolling";

interface RestedPan {
  /** The way in which the thumb goes. */
  axis: "x" | "y";
  hold: () => void;
  /** Told how far the finger has moved since, in px. */
  move: (by: { x: number; y: number }) => void;
  release: () => void;
}

/** How long a finger rests on the thumb before it takes it, in ms. One that moves earlier scrolls the list. */
const REST = 150;
/** What a resting finger trembles, in px. */
const TREMOR = 8;

const placeOf = ({ allTouches: [touch] }: GestureTouchEvent) => ({
  x: touch?.absoluteX ?? 0,
  y: touch?.absoluteY ?? 0,
});

/** The gesture of a thumb within a list that scrolls. */
export function useRestedPan({ axis, hold, move, release }: RestedPan) {
  const touch = useRef({ from: { x: 0, y: 0 }, isHeld: false, isScroll: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const take = (gesture: { activate(): void }) => {
    clearTimeout(timer.current);
    scrolling.holdTouch();
    gesture.activate();
  };
  const holdThumb = () => {
    touch.current.isHeld = true;
    hold();
  };
  return (
    Gesture.Pan()
      .runOnJS(true)
      .manualActivation(true)
      .onTouchesDown((event, gesture) => {
        touch.current = { from: placeOf(event), isHeld: false, isScroll: false };
        if (event.pointerType === PointerType.MOUSE) take(gesture);
        else timer.current = setTimeout(() => take(gesture), REST);
      })
      .onTouchesMove((event, gesture) => {
        const { from, isHeld } = touch.current;
        if (isHeld) return;
        const place = placeOf(event);
        if (Math.abs(place.y - from.y) > TREMOR) {
          touch.current.isScroll = true;
          gesture.fail();
        } else if (axis === "x" && Math.abs(place.x - from.x) > TREMOR) take(gesture);
      })
      .onStart(holdThumb)
      .onUpdate(({ translationX, translationY }) => move({ x: translationX, y: translationY }))
      // A short tap holds the thumb, too.
      .onTouchesUp(() => !touch.current.isHeld && !touch.current.isScroll && holdThumb())
      .onFinalize(() => {
        clearTimeout(timer.current);
        if (touch.current.isHeld) release();
        touch.current.isHeld = false;
      })
  );
}
