import { carPictogram, lockPictogram, userPictogram } from "@/icons";
import { SlideToUnlock, type SlideToUnlockProps } from "./SlideToUnlock";
import { gateStates } from "./slideStops";

const gateActions = [{ icon: userPictogram }, { icon: lockPictogram }, { icon: carPictogram }];

/** The slide of a gate: half open for people, closed, open for cars. */
export function CustomUnlock({
  actions = gateActions,
  ...props
}: Partial<Omit<SlideToUnlockProps, "gateStatusPos">>) {
  return <SlideToUnlock borderSize={4} {...props} actions={actions} gateStatusPos={gateStates} />;
}
