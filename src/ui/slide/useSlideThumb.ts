import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Gesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import {
  type InitPositions,
  lastOpeningCommand,
  nearestStop,
  parseCommands,
  startFraction,
  stopOfStatus,
} from "./slideStops";
import { useSlideKeys } from "./useSlideKeys";

const spring = { mass: 1, stiffness: 230, damping: 22 };
/** A finger that moved up or down by more, in px, meant to scroll the page. */
const SCROLL = 24;

interface SlideThumbOptions {
  stopCount: number;
  callback?: (stop: number) => unknown;
  status?: string;
  commands_history?: string;
  gateStatusPos: readonly string[];
  initPositions: InitPositions;
  isFixed: boolean;
  rightOnly: boolean;
  autoRewind?: number;
}

/** The thumb of a slide: it follows the finger and the device, and reports where it was let go. */
export function useSlideThumb({
  stopCount,
  callback,
  status,
  commands_history,
  gateStatusPos,
  initPositions,
  isFixed,
  rightOnly,
  autoRewind,
}: SlideThumbOptions) {
  const [stop, setStop] = useState(() => gateStatusPos.indexOf(status ?? ""));
  const travel = useSharedValue(100);
  const position = useSharedValue(0);
  /** Where the next drag starts from. */
  const base = useSharedValue(0);
  /** Where the finger has the thumb: a tap while it still springs counts for the stop that it heads to. */
  const held = useSharedValue(0);
  const drift = useSharedValue(0);
  const isHeld = useRef(false);
  const rewind = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Stands at the last stop, which it has reported, until it returns by itself. */
  const isWaiting = useRef(false);
  /** Where the thumb goes back to when the device doesn't take a command. */
  const settled = useRef({ stop, fraction: 0 });
  const reports = useRef(0);
  const lastOpening = useRef<string>(undefined);
  const lastStop = stopCount - 1;

  const stopAt = (x: number) => nearestStop(travel.value > 0 ? x / travel.value : 0, stopCount);
  const jumpTo = (fraction: number) => {
    base.value = fraction * travel.value;
    position.value = base.value;
  };
  const springTo = (fraction: number) => {
    base.value = fraction * travel.value;
    position.value = withSpring(base.value, spring);
  };

  const report = async (released: number) => {
    reports.current += 1;
    const latest = reports.current;
    setStop(released);
    const isTaken = (await callback?.(released)) !== false;
    if (latest !== reports.current) return;
    if (isTaken) {
      settled.current = { stop: released, fraction: base.value / travel.value };
      return;
    }
    if (isHeld.current) return;
    setStop(settled.current.stop);
    springTo(settled.current.fraction);
  };

  const returnToStart = () => {
    // The finger that holds the thumb decides.
    if (isHeld.current) return;
    isWaiting.current = false;
    settled.current.fraction = 0;
    springTo(0);
  };
  const release = (x: number, driftedBy = 0) => {
    isHeld.current = false;
    const released = stopAt(x);
    const isMoved = released !== stopAt(base.value);
    const isTap = Math.abs(driftedBy) <= SCROLL && !isWaiting.current;
    springTo(released / lastStop);
    if (isMoved || isTap) report(released);

    if (released === 0) clearTimeout(rewind.current);
    isWaiting.current = released === lastStop && Boolean(autoRewind);
    if (!isWaiting.current || !autoRewind) return;
    clearTimeout(rewind.current);
    rewind.current = setTimeout(returnToStart, autoRewind * 1000);
  };

  const claim = () => {
    isHeld.current = true;
  };
  const drag = Gesture.Pan()
    .manualActivation(true)
    .onTouchesDown((_, manager) => manager.activate())
    .onBegin(() => {
      held.value = base.value;
      drift.value = 0;
      scheduleOnRN(claim);
    })
    .onUpdate(({ translationX, translationY }) => {
      drift.value = translationY;
      if (isFixed || (rightOnly && translationX < 0)) return;
      held.value = Math.min(Math.max(base.value + translationX, 0), travel.value);
      position.value = held.value;
    })
    .onFinalize(() => scheduleOnRN(release, held.value, drift.value));

  const findStop = () => {
    if (stopCount !== 3) return undefined;
    const commands = parseCommands(commands_history);
    if (status?.includes("middle_")) {
      lastOpening.current = lastOpeningCommand(commands) ?? lastOpening.current;
    }
    return stopOfStatus(status, commands, initPositions, lastOpening.current);
  };
  const followStatus = useEffectEvent(() => {
    const target = findStop();
    if (!target) return;
    const fraction = target.movesThumb ? target.stop / lastStop : base.value / travel.value;
    settled.current = { stop: target.stop, fraction };
    // The thumb is never pulled from under a finger: the release would report another stop than the one chosen.
    if (isHeld.current) return;
    setStop(target.stop);
    if (target.movesThumb) jumpTo(fraction);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the history alone moves nothing.
  useEffect(() => followStatus(), [status]);
  useEffect(() => () => clearTimeout(rewind.current), []);

  /** Puts the thumb where the device's state has it, on a track of this length. */
  const layOut = (length: number) => {
    const target = findStop();
    const fraction = target?.movesThumb ? target.stop / lastStop : startFraction(status, initPositions);
    travel.value = length;
    settled.current.fraction = fraction;
    jumpTo(fraction);
  };

  const keys = useSlideKeys({
    stopCount,
    currentStop: () => stopAt(base.value),
    preview: (next) => !isFixed && springTo(next / lastStop),
    confirm: () => release(base.value),
  });
  const thumbPosition = useAnimatedStyle(() => ({ transform: [{ translateX: position.value }] }));
  return { stop, drag, keys, thumbPosition, layOut };
}
