import { type ReactNode, useEffect, useRef, useState } from "react";
import { View, type ViewInstance } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { shallowEqual } from "react-redux";
import { useRoom } from "@/platform/screen";
import { Hold, useHold, useIsHeld } from "../page/Hold";
import { usePageInFront } from "../page/usePageInFront";
import { Layer, Layers, LayersHere } from "../sheets/Layers";

const shades = new Hold();
const aboveShades = new Layers();

/** Height of the row with the buttons that answer a ring. Nothing may cover it. */
export const RING_ROW = 80;

/** How often a button's place is measured, in ms: its page may still be scrolling or sliding in. */
const LOOK = 100;

/**
 * For a button that can't wait until a ring is answered, such as the one that stops a gate. While the ring's shade
 * covers the page, a second copy of the button lies above the shade, in the same place.
 */
export function StaysInReach({ children }: { children: ReactNode }) {
  const own = useRef<ViewInstance>(null);
  const [place, setPlace] = useState({ left: 0, top: 0, width: 0, height: 0 });
  const { top } = useSafeAreaInsets();
  const { height } = useRoom();
  const isShaded = useIsHeld(shades);
  // Pages have headers about as high as the ring's row. A button whose middle lies there was scrolled out of sight.
  const isInSight = usePageInFront() && place.top + place.height / 2 > top + RING_ROW && place.top < height;
  const isRaised = isShaded && isInSight;

  useEffect(() => {
    if (!isShaded) return;
    const look = () =>
      own.current?.measure((_x, _y, width, height, left, top) => {
        const now = { left, top, width, height };
        setPlace((last) => (shallowEqual(last, now) ? last : now));
      });
    look();
    const timer = setInterval(look, LOOK);
    return () => clearInterval(timer);
  }, [isShaded]);

  return (
    <View ref={own} aria-hidden={isRaised}>
      {children}
      {isRaised && (
        <Layer layers={aboveShades}>
          <View style={{ position: "absolute", ...place, top: Math.max(place.top, top + RING_ROW) }}>
            {children}
          </View>
        </Layer>
      )}
    </View>
  );
}

/** Draws the copies of the buttons. Place this after the shade, so that the copies lie above the shade. */
export function AboveShade({ isShading }: { isShading: boolean }) {
  useHold(shades, isShading);
  return <LayersHere layers={aboveShades} />;
}
