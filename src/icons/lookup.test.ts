/*
 * Checks the order in which the lookups search the icon sets and how they cut a file name down to
 * a key. The mocked sets overlap: bell is in all three, lamp and rain in two, so a wrong order
 * changes the answer.
 */
import { emptyIcon } from "./kit/iconTable";
import { getObjectIcon, getStatusesIcons, iconNameOf, useIcon } from "./lookup";

// In place of its icons, each table returns a word that shows which table was asked.
function mockTable(answer: string, names: string[]) {
  // The mock factories run while the imports are still loading, so the real iconTable is fetched
  // here instead of coming from an import.
  const { iconTable } = jest.requireActual("./kit/iconTable");
  return iconTable(Object.fromEntries(names.map((name) => [name, () => answer])));
}
jest.mock("./sets/appIcons", () => ({ appIcons: mockTable("interface", ["bell", "lamp"]) }));
jest.mock("./sets/objectStatusIcons", () => ({
  objectStatusIcons: mockTable("state", ["bell", "rain", "rain.heavy"]),
}));
jest.mock("./sets/objectIcons", () => ({
  objectIcons: mockTable("device", ["bell", "lamp", "rain", "Plug"]),
}));

// An ordinary object inherits constructor and __proto__, so these rows prove that inherited
// members are not taken for icons.
test.each([
  ["bell", "interface"],
  ["lamp.svg", "interface"],
  ["rain.svg", "state"],
  ["Plug", "device"],
  ["unheard-of.svg", "empty"],
  ["constructor", "empty"],
  ["__proto__", "empty"],
  ["", "empty"],
])("%j shows the %s icon: interface icons come first, then states, then devices", (img, icon) => {
  expect(useIcon(iconNameOf(img))).toBe(icon === "empty" ? emptyIcon : icon);
});

test("an icon's name ends at its last dot, an overlay's at its first", () => {
  expect(iconNameOf("rain.heavy.svg")).toBe("rain.heavy");
  // Plug is in the device table alone, so its overlay is empty, while rain.none.svg is cut to rain
  // and found.
  expect({ ...getStatusesIcons(["rain.none.svg", undefined, "Plug.svg"]) }).toEqual({
    "rain.none.svg": "state",
    "Plug.svg": emptyIcon,
  });
});

test("a device shows the icon of the type that it is mapped to, or else its own image", () => {
  const map = { products: { SwitchEzsp: { mapTo: "Plug" } } };
  expect(getObjectIcon({ typeName: "SwitchEzsp", img: "own.png" }, map)).toBe("Plug.svg");
  expect(getObjectIcon({ typeName: "SwitchEzsp", img: "own.png" }, {})).toBe("own.png");
  expect(getObjectIcon({ uniType: "Plug", typeName: "composite" }, map)).toBe("Plug.svg");
});
