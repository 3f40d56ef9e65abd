import { joinFullName, splitFullName } from "./fullName";

test.each([
  ["Ada Lovelace", { firstname: "Ada", lastname: "Lovelace" }],
  ["Ludwig van Beethoven", { firstname: "Ludwig", lastname: "van Beethoven" }],
  ["Lovelace", { firstname: "", lastname: "Lovelace" }],
  ["Ada ", { firstname: "Ada", lastname: "" }],
  [" Lovelace", { firstname: "", lastname: "Lovelace" }],
  ["", { firstname: "", lastname: "" }],
])("the name %j is split into %j; joined and split again, both parts stay the same", (userName, parts) => {
  expect(splitFullName(userName)).toEqual(parts);
  expect(splitFullName(joinFullName(parts))).toEqual(parts);
});
