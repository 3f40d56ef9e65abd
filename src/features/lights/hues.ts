const DEGREE = Math.PI / 180;

/** Where a hue stands on the wheel: an angle between -π and π, clockwise from the right. */
export const angleOfHue = (hue: number) => (hue > 180 ? 360 - hue : -hue) * DEGREE;

/** The hue at an angle of the wheel, in degrees. */
export function hueAtAngle(angle: number): number {
  "worklet";
  return angle < 0 ? -angle / DEGREE : 360 - angle / DEGREE;
}

/**
 * The angle at which a point lies, seen from the wheel's centre. It may be wrong by 4 degrees, because a dragging
 * finger needs it quickly.
 */
export function angleOfPoint(x: number, y: number): number {
  "worklet";
  const height = Math.abs(y);
  if (!x && !height) return 0;
  const eighth = Math.PI / 4;
  const angle =
    x >= 0
      ? eighth - (eighth * (x - height)) / (x + height)
      : 3 * eighth - (eighth * (x + height)) / (height - x);
  return y < 0 ? -angle : angle;
}

/** A hue at full saturation and brightness, as # and six digits. */
export function colorOfHue(hue: number): string {
  "worklet";
  const channel = (shift: number) => {
    const sector = (shift + hue / 60) % 6;
    const share = 1 - Math.max(0, Math.min(sector, 4 - sector, 1));
    return Math.round(255 * share)
      .toString(16)
      .padStart(2, "0");
  };
  return `#${channel(5)}${channel(3)}${channel(1)}`;
}

/** The hue of a colour like "#FF0000"; 0 for greys and for texts that aren't colours. */
export function hueOfColor(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  const max = Math.max(red, green, blue);
  const range = max - Math.min(red, green, blue);
  if (!range) return 0;
  if (max === red) return (60 * ((green - blue) / range) + 360) % 360;
  if (max === green) return 60 * ((blue - red) / range) + 120;
  return 60 * ((red - green) / range) + 240;
}
