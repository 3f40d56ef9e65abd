import { gateLeafAnimations } from "./gateLeafAnimations";

interface Leaf {
  op: number;
  shapes: [{ it: [{ ks: { k: { t: number; s: [{ v: [number, number][] }] }[] } }] }];
}

const span = (xs: number[]) => Math.max(...xs) - Math.min(...xs);

test.each(["left", "right"] as const)(
  "the %s leaf is closed at progress 0, and stands open at its post at progress 1",
  (side) => {
    const animation = gateLeafAnimations[side];
    const [leaf, post] = animation.layers as [Leaf, Leaf];
    const keys = leaf.shapes[0].it[0].ks.k;
    const widths = keys.map((key) => span(key.s[0].v.map(([x]) => x)));

    expect(widths[0]).toBeCloseTo(74.5, 1);
    expect(widths[1]).toBeLessThan(5);
    expect(keys[1]?.t).toBeLessThanOrEqual(animation.op);
    // A player hides a layer on the frame where it ends, and progress 1 is that frame.
    expect(Math.min(leaf.op, post.op)).toBeGreaterThan(animation.op);
  },
);
