const UNITS = ["h", "m", "s"];

/** "+1h30s" as "1:0:30", for the wheels; a time comes back as it is. */
export function readDelay(text: string): string {
  if (!text.startsWith("+")) return text;
  return UNITS.map((unit) => new RegExp(`(\\d+)${unit}`).exec(text)?.[1] ?? "0").join(":");
}

/** "01:00:30" as "+1h30s", or nothing when all wheels stand at zero. */
export function writeDelay(time: string): string | undefined {
  const parts = time.split(":").map(Number);
  const delay = UNITS.map((unit, index) => (parts[index] ? `${parts[index]}${unit}` : "")).join("");
  return delay ? `+${delay}` : undefined;
}

/** An overdue task still runs so long after its time, in ms; later it would surprise everybody. */
const LATEST = 60_000;

/** What is left by now of a delay that began at a moment, or nothing when its time has passed. */
export function restOfDelay(text: string, began: number, now: number): string | undefined {
  const [hours = 0, minutes = 0, seconds = 0] = readDelay(text).split(":").map(Number);
  const rest = began + ((hours * 60 + minutes) * 60 + seconds) * 1000 - now;
  if (rest < -LATEST) return undefined;
  const left = Math.max(1, Math.round(rest / 1000));
  return writeDelay([Math.floor(left / 3600), Math.floor(left / 60) % 60, left % 60].join(":"));
}
