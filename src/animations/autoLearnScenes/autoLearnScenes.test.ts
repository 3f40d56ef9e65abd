import * as scenes from ".";

type Point = [number, number];
interface Path {
  v: Point[];
  c: boolean;
}
interface Property {
  a: 0 | 1;
  k: { t: number; s: unknown[]; h?: 1 }[];
}
interface Layer {
  nm: string;
  op: number;
  ks: Record<string, Property>;
  shapes: { it: [{ ks: Property & { k: Path } }, { c: { k: number[] } }, { p: { k: Point } }] }[];
}

const layersOf = (scene: { layers: readonly object[] }) => scene.layers as Layer[];
/** The first layers of each scene show the cat, the others the gate. */
const CAT_LAYERS = 3;

test.each(Object.entries(scenes))(
  "%s plays to its end, where the gate stands as at the beginning",
  (_, scene) => {
    for (const [index, layer] of layersOf(scene).entries()) {
      expect(layer.op).toBeGreaterThanOrEqual(scene.op);
      const { a, k: shades } = layer.ks.o as Property;
      // Android's player would drop the last key, and a lamp would miss a beat.
      if (a === 1 && shades.at(-2)?.h) expect(shades.at(-1)?.h).toBe(1);
      const paths = layer.shapes.map((group) => group.it[0].ks).filter((path) => path?.a === 1);
      for (const { k } of paths) {
        const corners = k.map((key) => (key.s[0] as Path).v.length);
        expect(new Set(corners).size).toBe(1);
      }
      if (index < CAT_LAYERS) continue;
      const ways = [...paths, layer.ks.p as Property].filter((way) => way.a === 1);
      for (const { k } of ways) expect(k[k.length - 1]?.s).toEqual(k[0]?.s);
    }
  },
);

// Checks the border and the face of four slats: the three farthest right, then the one farthest left.
test("the slats of the closed gate are in their places", () => {
  const leaf = layersOf(scenes.autoLearnSceneDouble_0).find(({ nm }) => nm === "vantail droit");
  const slats = leaf?.shapes.slice(17, 25).map(({ it: [path, , transform] }) => {
    const [x, y] = transform.p.k;
    const xs = path.ks.k.v.map((point) => point[0] + x);
    const ys = path.ks.k.v.map((point) => point[1] + y);
    return [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  });
  const expected = [
    [274.197, 287.419, 39.369, 127.836],
    [274.625, 286.895, 39.898, 127.304],
    [289.189, 302.411, 39.369, 127.836],
    [289.618, 301.888, 39.898, 127.304],
    [304.181, 317.403, 39.369, 127.836],
    [304.61, 316.88, 39.898, 127.304],
    [169.254, 182.476, 39.369, 127.836],
    [169.683, 181.953, 39.898, 127.304],
  ];
  for (const [index, slat] of (slats ?? []).entries()) {
    for (const [side, edge] of slat.entries()) expect(edge).toBeCloseTo(expected[index]?.[side] ?? 0, 1);
  }
  expect(slats).toHaveLength(8);
});
