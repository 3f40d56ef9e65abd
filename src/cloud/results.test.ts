import { resourcesOf } from "./results";

const answered = (data: unknown) => ({ errCode: 200, res: { status: 200, headers: {}, data } }) as never;

test("unreadable entries of the cloud's lists are left out; a web page doesn't count as an empty list", () => {
  const lamp = { id: 1 };
  expect(resourcesOf(answered({ content: [null, 3, { resource: null }, { resource: lamp }] }))).toEqual([
    lamp,
  ]);
  expect(resourcesOf(answered("<html>"))).toBeUndefined();
});
