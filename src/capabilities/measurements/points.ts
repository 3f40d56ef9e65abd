export interface Point {
  x: Date;
  y: number;
}

export function nearestPoint(points: readonly Point[], time: number): Point | undefined {
  const distance = ({ x }: Point) => Math.abs(x.getTime() - time);
  return points.reduce<Point | undefined>(
    (nearest, point) => (nearest && distance(nearest) <= distance(point) ? nearest : point),
    undefined,
  );
}
