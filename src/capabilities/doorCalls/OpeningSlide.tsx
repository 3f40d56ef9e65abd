import { type Pictogram, pictograms } from "@/icons";
import { CustomUnlock, type SlideAction } from "@/ui";

interface OpeningSlideProps {
  /** Drawn on the thumb: what it opens. */
  icon: Pictogram;
  accessibilityLabel: string;
  /** Closed side, open side. */
  stops?: readonly [SlideAction, SlideAction];
  enabled?: boolean;
  /** Resolves to false when the command wasn't taken. */
  onOpen: () => unknown;
}

const unlockingStops = [{ icon: pictograms.user }, { icon: pictograms.lock }] as const;

/** Opens a door once the thumb reaches the far end, then rewinds. A tap or an abandoned slide opens nothing. */
export function OpeningSlide({ icon, stops = unlockingStops, onOpen, ...props }: OpeningSlideProps) {
  const release = (stop: number, isChosen: boolean) => stop === 0 || !isChosen || onOpen();
  return (
    <CustomUnlock
      {...props}
      actions={stops}
      uniqueToggleAction={icon}
      initPositions={{ closed: 0, open: 1, default: 0 }}
      autoRewind={0.5}
      callback={release}
    />
  );
}
