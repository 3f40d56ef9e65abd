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

export interface SlideAction {
  icon: Pictogram;
}

export interface SlideToUnlockProps {
  /** The two or three stops, left to right. */
  actions: readonly SlideAction[];
  /** Told of the stop on every release, a tap included. */
  callback?: (stop: number) => void;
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
  const isHeld = useRef(false);
  const rewind = useRef<ReturnType<typeof setTimeout>>(undefined);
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
  const release = (x: number) => {
    isHeld.current = false;
    const released = nearestStop(travel.value > 0 ? x / travel.value : 0, stopCount);
    callback?.(released);
    setStop(released);
    springTo((released / lastStop) * travel.value);

    if (released === 0) clearTimeout(rewind.current);
    if (released === lastStop && autoRewind) {
      clearTimeout(rewind.current);
      rewind.current = setTimeout(() => {
        // The finger that holds the thumb decides.
        if (!isHeld.current) springTo(0);
      }, autoRewind * 1000);
    }
  };

  const drag = Gesture.Pan()
    .manualActivation(true)
    .onTouchesDown((_, manager) => manager.activate())
    .onBegin(() => {
      held.value = base.value;
      scheduleOnRN(claim);
    })
    .onUpdate(({ translationX }) => {
      if (isFixed || (rightOnly && translationX < 0)) return;
      held.value = Math.min(Math.max(base.value + translationX, 0), travel.value);
      position.value = held.value;
    })
    .onFinalize(() => scheduleOnRN(release, held.value));

  const followStatus = useEffectEvent(() => {
    if (stopCount !== 3) return;
    const commands = parseCommands(commands_history);
    if (status?.includes("middle_")) {
      lastOpening.current = lastOpeningCommand(commands) ?? lastOpening.current;
    }
    const target = stopOfStatus(status, commands, initPositions, lastOpening.current);
    // The thumb is never pulled from under a finger: the release would report another stop than the one chosen.
    if (!target || isHeld.current) return;
    setStop(target.stop);
    if (target.movesThumb) jumpTo((target.stop / 2) * travel.value);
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
        travel.value = nativeEvent.layout.width - THUMB;
        jumpTo(travel.value * startFraction(status, initPositions));
        setLaidOut(true);
      }}
    >
      <SlideTrack actions={actions} centerImage={centerImage} height={backgroundHeight} />
      <GestureDetector gesture={drag}>
        <Animated.View
          {...keys}
          accessibilityLabel={accessibilityLabel}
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
