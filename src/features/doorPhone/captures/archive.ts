/** A file of a door phone, as the cloud lists it. */
export interface StoredFile {
  /** Begins with the time as digits, from the year to the second. */
  filename: string;
  url: string;
  metadata?: { contentType?: string };
}

export interface ArchiveCapture {
  /** Stays the same at each reading, while the address may change. */
  id: string;
  /** Year-month-day hours:minutes:seconds, by the clock of the door phone. */
  date: string;
  type: "image" | "video";
  /** Only pictures have one: the cloud keeps none for videos. */
  thumb?: { uri: string };
  /** Only videos have one. */
  vurl?: string;
  url: string;
  filename: string;
  contentType?: string;
}

export interface CaptureDayGroup {
  /** Year-month-day. */
  date: string;
  data: ArchiveCapture[];
}

const dateOf = (filename: string) =>
  filename.slice(0, 14).replace(/^(.{4})(..)(..)(..)(..)(..)$/, "$1-$2-$3 $4:$5:$6");

export function formatFilesCollection(files: readonly StoredFile[]): ArchiveCapture[] {
  const namesakes = new Map<string, number>();
  return files.map(({ filename, url, metadata }) => {
    const place = namesakes.get(filename) ?? 0;
    namesakes.set(filename, place + 1);
    const contentType = metadata?.contentType;
    const capture = { id: `${filename} ${place}`, date: dateOf(filename), url, filename, contentType };
    return contentType?.includes("image")
      ? { ...capture, type: "image", thumb: { uri: url } }
      : { ...capture, type: "video", vurl: url };
  });
}

/** Captures of the same second are sorted by file name, so that they keep their order at each loading. */
const placeOf = ({ date, filename }: ArchiveCapture) => `${date} ${filename}`;

/** The newest first. */
export const sortCaptures = (captures: readonly ArchiveCapture[]) =>
  [...captures].sort((a, b) => (placeOf(a) < placeOf(b) ? 1 : -1));

/** The captures have to be sorted. */
export function groupByDay(captures: readonly ArchiveCapture[]): CaptureDayGroup[] {
  const days = new Map<string, ArchiveCapture[]>();
  for (const capture of captures) {
    const [day = ""] = capture.date.split(" ");
    const data = days.get(day) ?? [];
    data.push(capture);
    days.set(day, data);
  }
  return [...days].map(([date, data]) => ({ date, data }));
}
