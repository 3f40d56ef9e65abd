import { resourcesOf } from "./results";

const answered = (data: unknown) => ({ errCode: 200, res: { status: 200, headers: {}, data } }) as never;

test("a list keeps what can be read of it, and a page that isn't one is no empty list", () => {
  const lamp = { id: 1 };
  expect(resourcesOf(answered({ content: [null, 3, { resource: null }, { resource: lamp }] }))).toEqual([
    lamp,
  ]);
  expect(resourcesOf(answered("<html>"))).toBeUndefined();
});
