/** A measured value as a whole number, or `missing` if it isn't a number. Devices report numbers as texts. */
export function readingText(value: unknown, missing = "--"): string {
  const reading = Number.parseFloat(String(value));
  return Number.isFinite(reading) ? String(Math.round(reading)) : missing;
}
