import { useRef } from "react";
import { type Pictogram, pictograms } from "@/icons";
import { CustomUnlock, type SlideAction } from "@/ui";

interface OpeningSlideProps {
  /** What the thumb opens. */
  icon: Pictogram;
  accessibilityLabel: string;
  /** Closed side, open side. */
  stops?: readonly [SlideAction, SlideAction];
  enabled?: boolean;
  /** Resolves with false when the command wasn't taken. */
  onOpen: () => unknown;
}

const SECONDS_AT_END = 0.5;
const unlockingStops = [{ icon: pictograms.user }, { icon: pictograms.lock }] as const;

/** Opens a door once the thumb reaches the far end, and returns. A tap or a slide that is given up opens nothing. */
export function OpeningSlide({ icon, stops = unlockingStops, onOpen, ...props }: OpeningSlideProps) {
  const openedAt = useRef(Number.NEGATIVE_INFINITY);
  const release = (stop: number) => {
    const isStillAtEnd = performance.now() - openedAt.current < SECONDS_AT_END * 1000;
    if (stop === 0 || isStillAtEnd) return true;
    openedAt.current = performance.now();
    return onOpen();
  };
  return (
    <CustomUnlock
      {...props}
      actions={stops}
      uniqueToggleAction={icon}
      initPositions={{ closed: 0, open: 1, default: 0 }}
      autoRewind={SECONDS_AT_END}
      callback={release}
    />
  );
}
