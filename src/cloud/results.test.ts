import { resourcesOf } from "./results";

const answered = (data: unknown) => ({ errCode: 200, res: { status: 200, headers: {}, data } }) as never;

const lamp = { id: 1 };

test.each([
  [
    "without its unreadable entries",
    answered({ content: [null, 3, { resource: null }, { resource: lamp }] }),
    [lamp],
  ],
  ["as empty if the cloud leaves it out", answered({}), []],
  ["as empty if the cloud answers that there is none", { errCode: 404 }, []],
  ["as unknown if a web page comes instead", answered("<html>"), undefined],
  ["as unknown if nothing comes: it may hold what would then be created again", answered(""), undefined],
  ["as unknown if the call fails", { errCode: 503 }, undefined],
])("a list is read %s", (_, result, list) => {
  expect(resourcesOf(result)).toEqual(list);
});
