import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Easing, ReduceMotion, type SharedValue, useSharedValue, withTiming } from "react-native-reanimated";
import { AnimationPlayer, gateLeafAnimations } from "@/animations";
import { type LeafMove, leafMoves } from "./gateRules";

/** Also moves on phones that are set to less motion, because it shows where the gate is. */
function move(leaf: SharedValue<number>, { to, duration }: LeafMove) {
  leaf.value = withTiming(to, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never });
}

/** The two leaves of a gate, which go to each new position from wherever they stand. */
export function Totale({ position }: { position?: string }) {
  const left = useSharedValue(0);
  const right = useSharedValue(0);

  useEffect(() => {
    const moves = leafMoves(position);
    if (!moves) return;
    move(left, moves.left);
    move(right, moves.right);
  }, [position, left, right]);

  return (
    <View style={styles.gate} aria-hidden testID="gate-leaves">
      <View style={styles.leaf}>
        <AnimationPlayer source={gateLeafAnimations.left} progress={left} />
      </View>
      <View style={styles.leaf}>
        <AnimationPlayer source={gateLeafAnimations.right} progress={right} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gate: { flex: 1, flexDirection: "row" },
  leaf: { width: "50%", height: "100%" },
});
