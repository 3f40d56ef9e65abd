import { formatFilesCollection, groupByDay, type StoredFile, sortCaptures } from "./archive";

const file = (filename: string, contentType?: string): StoredFile => ({
  filename,
  url: `https://files.test/${filename}`,
  metadata: contentType === undefined ? undefined : { contentType },
});

test("captures are grouped by day, the newest first, in whatever order the cloud lists them", () => {
  const files = [
    file("20240304220000-c.png", "image/png"),
    file("20240305140709-a.jpg", "image/jpeg"),
    file("20240305140709-b"),
    file("20240305093000.bin", "application/octet-stream"),
  ];
  const days = groupByDay(sortCaptures(formatFilesCollection(files)));
  expect(days).toEqual(groupByDay(sortCaptures(formatFilesCollection(files.toReversed()))));
  expect(days.map(({ date, data }) => [date, ...data.map((capture) => capture.type)])).toEqual([
    ["2024-03-05", "video", "image", "video"],
    ["2024-03-04", "image"],
  ]);
  expect(days[0]?.data[1]).toMatchObject({ date: "2024-03-05 14:07:09", thumb: { uri: files[1]?.url } });
});
