/** A measured value as a whole number. Devices report numbers as texts; what is none shows as `missing`. */
export function readingText(value: unknown, missing = "--"): string {
  const reading = Number.parseFloat(String(value));
  return Number.isFinite(reading) ? String(Math.round(reading)) : missing;
}
