import { addNewIds, reorderPresent } from "./storedOrder";

test("new devices come first, and one that isn't shown keeps its place when the others are moved", () => {
  expect(addNewIds([5, 3, 8], [3, 8, 9, 11])).toEqual([9, 11, 5, 3, 8]);
  expect(reorderPresent([9, 11, 5, 3, 8], [8, 3, 9, 11])).toEqual([8, 3, 5, 9, 11]);
});
