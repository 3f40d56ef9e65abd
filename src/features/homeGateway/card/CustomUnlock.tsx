import { pictograms } from "@/icons";
import { SlideToUnlock, type SlideToUnlockProps } from "@/ui";

const stops = [{ icon: pictograms.lock }, { icon: pictograms.dot }];
const stateNames = ["IGNORE_CLOSED", "IGNORE_OPEN"];
/** The gateway reports none of these states: only a finger moves the thumb. */
const startPositions = { IGNORE_CLOSED: 0, IGNORE_OPEN: 1, default: 0 };

/** A slide that goes from the padlock to the right end, and returns by itself. */
export function CustomUnlock(props: Partial<SlideToUnlockProps>) {
  return (
    <SlideToUnlock
      borderSize={4}
      {...props}
      actions={stops}
      uniqueToggleAction={pictograms.rightArrow}
      gateStatusPos={stateNames}
      initPositions={startPositions}
      rightOnly
      autoRewind={1}
    />
  );
}
