const UNITS = ["h", "m", "s"];

/** Returns "+1h30s" as "1:0:30", for the time wheels. A time of day stays as it is. */
export function readDelay(text: string): string {
  if (!text.startsWith("+")) return text;
  return UNITS.map((unit) => new RegExp(`(\\d+)${unit}`).exec(text)?.[1] ?? "0").join(":");
}

/** "01:00:30" as "+1h30s", or `undefined` when all wheels stand at zero. */
export function writeDelay(time: string): string | undefined {
  const parts = time.split(":").map(Number);
  const delay = UNITS.map((unit, index) => (parts[index] ? `${parts[index]}${unit}` : "")).join("");
  return delay ? `+${delay}` : undefined;
}

/** Returns when a delay ends, in ms like `began`, or `undefined` if `text` is a time of day. */
export function endOfDelay(text: string, began: number): number | undefined {
  if (!text.startsWith("+")) return undefined;
  const [hours = 0, minutes = 0, seconds = 0] = readDelay(text).split(":").map(Number);
  return began + ((hours * 60 + minutes) * 60 + seconds) * 1000;
}

/** Returns the delay from `now` to `end`, such as "+1h30s". */
export function delayUntil(end: number, now: number): string {
  const left = Math.max(1, Math.round((end - now) / 1000));
  return writeDelay([Math.floor(left / 3600), Math.floor(left / 60) % 60, left % 60].join(":")) ?? "+1s";
}
