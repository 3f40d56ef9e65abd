/** How long before or after the sun's event a task runs, as "- 1 h 30 min". */
export function sunOffsetText(offset: number): string {
  const minutes = Math.abs(offset);
  const hours = Math.floor(minutes / 60);
  return `${offset < 0 ? "-" : "+"} ${hours > 0 ? `${hours} h ` : ""}${minutes % 60} min`;
}
