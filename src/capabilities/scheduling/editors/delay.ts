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
