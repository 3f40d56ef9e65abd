import { normaliseNotifications } from "./normaliseNotifications";

const nameOf = (id: string) => (id === "12" ? "Drive" : undefined);

const at = (day: number, message = "") => ({ time: new Date(2024, 2, day, 12).getTime(), message });

test("the alert history begins a new section whenever the day changes", () => {
  const list = [at(5), at(5), at(4), at(5), { time: "no date", message: "" }];
  const { sections } = normaliseNotifications(list, nameOf);
  expect(sections.map(({ title, content }) => [title, content.length])).toEqual([
    ["05-03-2024", 2],
    ["04-03-2024", 1],
    ["05-03-2024", 1],
    ["", 1],
  ]);
});

test.each([
  ["Update done", "Update done", undefined, undefined],
  ["Alert (99)", "Alert (99)", "Item since deleted!", undefined],
  ["Alert (12)", "Alert (12)", 'Error on "Drive"', undefined],
  ["Maintenance (02:00-04:00)", "Maintenance (02:00-04:00)", undefined, undefined],
  [
    "(12) motor-5",
    "The gate pedestrian control input is permanently connected to ground",
    'Error on "Drive"',
    "Check the connections.",
  ],
  [
    "motor-5 (12) at 10:30",
    "The gate pedestrian control input is permanently connected to ground",
    'Error on "Drive"',
    "Check the connections.",
  ],
  ["(12) motor-987", "(12) motor-987", 'Error on "Drive"', ""],
])("the alert %j is shown as %j, with the title %j", (message, text, title, advice) => {
  const list = [at(5, message)];
  const { sections } = normaliseNotifications(list, nameOf);
  expect(sections[0]?.content[0]).toEqual({
    ...list[0],
    message: text,
    ...(title && { title }),
    ...(advice !== undefined && { advice }),
  });
  expect(list[0]?.message).toBe(message);
});
