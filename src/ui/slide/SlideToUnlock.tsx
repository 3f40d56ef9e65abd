import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { lockPictogram, type Pictogram } from "@/icons";
import { SlideTrack } from "./SlideTrack";
import {
  gatePositions,
  gateStates,
  type InitPositions,
  lastOpeningCommand,
  nearestStop,
  parseCommands,
  startFraction,
  stopOfStatus,
} from "./slideStops";
import { useSlideKeys } from "./useSlideKeys";

const THUMB = 72;
const spring = { mass: 1, stiffness: 230, damping: 22 };
/** A finger that moved up or down by more meant to scroll the page. */
const SCROLL = 24;

export interface SlideAction {
  icon: Pictogram;
}

export interface SlideToUnlockProps {
  /** The two or three stops, left to right. */
  actions: readonly SlideAction[];
  /**
   * Told of the stop on every release, a tap included. When it resolves with false, the device didn't take the
   * command and the thumb goes back.
   */
  callback?: (stop: number) => unknown;
  /** The device's state: a control with three stops follows it. */
  status?: string;
  /** JSON list of the device's recent commands, newest first. */
  commands_history?: string;
  /** The state that each stop stands for; it gives the first icon of the thumb. */
  gateStatusPos?: readonly string[];
  initPositions?: InitPositions;
  /** False keeps the thumb from following the finger; releases are reported all the same. */
  enabled?: boolean;
  /** Ignores moves to the left of where the finger came down. */
  rightOnly?: boolean;
  /** Seconds after which the thumb returns from the last stop to the first. */
  autoRewind?: number;
  /** The thumb's icon, whatever the stop. */
  uniqueToggleAction?: Pictogram;
  backgroundHeight?: number;
  /** Width of the clear ring around the thumb's disc. */
  borderSize?: number;
  /** Middle of a two-stop track. */
  centerImage?: ReactNode;
  accessibilityLabel?: string;
}

/** A thumb to slide along a track; let go, it springs to the nearest stop and reports it. */
export function SlideToUnlock({
  actions,
  callback,
  status,
  commands_history,
  gateStatusPos = gateStates,
  initPositions = gatePositions,
  enabled,
  rightOnly = false,
  autoRewind,
  uniqueToggleAction,
  backgroundHeight = 48,
  borderSize,
  centerImage,
  accessibilityLabel,
}: SlideToUnlockProps) {
  const [stop, setStop] = useState(() => gateStatusPos.indexOf(status ?? ""));
  const [isLaidOut, setLaidOut] = useState(false);
  const travel = useSharedValue(100);
  const position = useSharedValue(0);
  /** Where the next drag starts from. */
  const base = useSharedValue(0);
  /** Where the finger has the thumb: a tap while it still springs counts for the stop that it heads to. */
  const held = useSharedValue(0);
  const drift = useSharedValue(0);
  const isHeld = useRef(false);
  const rewind = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** At the last stop, which it has reported, until it returns by itself. */
  const isWaiting = useRef(false);
  /** Where the thumb goes back to when the device doesn't take a command. */
  const settled = useRef({ stop, fraction: 0 });
  const reports = useRef(0);
  const lastOpening = useRef<string>(undefined);

  const stopCount = actions.length;
  const isFixed = enabled === false;
  const lastStop = stopCount - 1;

  const jumpTo = (x: number) => {
    position.value = x;
    base.value = x;
  };
  const springTo = (x: number) => {
    position.value = withSpring(x, spring);
    base.value = x;
  };
  const claim = () => {
    isHeld.current = true;
  };
  const stopAt = (x: number) => nearestStop(travel.value > 0 ? x / travel.value : 0, stopCount);

  const report = async (released: number) => {
    reports.current += 1;
    const latest = reports.current;
    setStop(released);
    const isTaken = (await callback?.(released)) !== false;
    if (isTaken) settled.current = { stop: released, fraction: base.value / travel.value };
    else if (latest === reports.current && !isHeld.current) {
      setStop(settled.current.stop);
      springTo(settled.current.fraction * travel.value);
    }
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
    const isUnmoved = released === stopAt(base.value);
    springTo((released / lastStop) * travel.value);
    if (!isUnmoved || (Math.abs(driftedBy) <= SCROLL && !isWaiting.current)) report(released);

    if (released === 0) clearTimeout(rewind.current);
    isWaiting.current = released === lastStop && Boolean(autoRewind);
    if (isWaiting.current && autoRewind) {
      clearTimeout(rewind.current);
      rewind.current = setTimeout(returnToStart, autoRewind * 1000);
    }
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
    const fraction = target.movesThumb ? target.stop / 2 : base.value / travel.value;
    settled.current = { stop: target.stop, fraction };
    // The thumb is never pulled from under a finger: the release would report another stop than the one chosen.
    if (isHeld.current) return;
    setStop(target.stop);
    if (target.movesThumb) jumpTo(fraction * travel.value);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the history alone moves nothing.
  useEffect(() => followStatus(), [status]);
  useEffect(() => () => clearTimeout(rewind.current), []);

  const keys = useSlideKeys({
    stopCount,
    currentStop: () => nearestStop(base.value / travel.value, stopCount),
    preview: (next) => !isFixed && springTo((next / lastStop) * travel.value),
    confirm: () => release(base.value),
  });

  const thumbPosition = useAnimatedStyle(() => ({ transform: [{ translateX: position.value }] }));
  const Icon = uniqueToggleAction ?? actions[stop]?.icon ?? lockPictogram;
  const disc = THUMB - 2 * (borderSize || 5);

  return (
    <View
      style={[styles.control, !isLaidOut && styles.unmeasured]}
      onLayout={({ nativeEvent }) => {
        const target = findStop();
        const fraction = target?.movesThumb ? target.stop / 2 : startFraction(status, initPositions);
        travel.value = nativeEvent.layout.width - THUMB;
        settled.current.fraction = fraction;
        jumpTo(travel.value * fraction);
        setLaidOut(true);
      }}
    >
      <SlideTrack actions={actions} centerImage={centerImage} height={backgroundHeight} />
      <GestureDetector gesture={drag}>
        <Animated.View
          {...keys}
          accessibilityLabel={accessibilityLabel}
          accessibilityValue={{ min: 0, max: lastStop, now: Math.max(stop, 0) }}
          testID="slide-thumb"
          style={[styles.thumb, thumbPosition]}
        >
          <View style={[styles.disc, { width: disc, height: disc, borderRadius: disc / 2 }]}>
            <Icon color="white" size={24} />
          </View>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  control: { flex: 1, justifyContent: "center" },
  unmeasured: { opacity: 0.005 },
  thumb: { width: THUMB, height: THUMB, alignItems: "center", justifyContent: "center", cursor: "pointer" },
  disc: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#4495FF",
    boxShadow: "0 2px 6px #00000040",
  },
});
