import { joinFullName, splitFullName } from "./fullName";

test.each([
  ["Ada Lovelace", { firstname: "Ada", lastname: "Lovelace" }],
  ["Ludwig van Beethoven", { firstname: "Ludwig", lastname: "van Beethoven" }],
  ["Lovelace", { firstname: "", lastname: "Lovelace" }],
  ["Ada ", { firstname: "Ada", lastname: "" }],
  [" Lovelace", { firstname: "", lastname: "Lovelace" }],
  ["", { firstname: "", lastname: "" }],
])("%j is split so that saving one part keeps the other", (userName, parts) => {
  expect(splitFullName(userName)).toEqual(parts);
  expect(splitFullName(joinFullName(parts))).toEqual(parts);
});
