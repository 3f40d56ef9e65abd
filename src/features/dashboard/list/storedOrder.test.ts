import { addNewIds, followIds } from "./storedOrder";

test("new devices stand first; a family's order remembers those that left", () => {
  expect(followIds([5, 3, 8], [3, 8, 9, 11])).toEqual([9, 11, 3, 8]);
  expect(addNewIds([5, 3, 8], [3, 8, 9, 11])).toEqual([9, 11, 5, 3, 8]);
});
