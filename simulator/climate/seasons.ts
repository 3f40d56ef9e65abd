const YEAR = 365.25 * 24 * 60 * 60 * 1000;

const wave = (turns: number) => Math.cos(2 * Math.PI * turns);

/** How warm a moment is within its day and within its year, each from -1 to 1. */
export function warmthAt(time: number) {
  const date = new Date(time);
  const hour = date.getHours() + date.getMinutes() / 60;
  // Three in the afternoon is warmest, and the second half of July.
  return { ofDay: wave((hour - 15) / 24), ofYear: wave(time / YEAR - 0.55) };
}
