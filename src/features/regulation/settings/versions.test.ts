import { isNewer, latestVersion } from "./versions";

test.each([
  ["2.10.0", "2.9.0", true],
  ["2.9.0", "2.10.0", false],
  ["2.9", "2.9.0", false],
  ["4", "3", true],
])("%s is newer than %s: %s", (version, installed, expected) => {
  expect(isNewer(version, installed)).toBe(expected);
});

test("if the cloud lists the regulation several times, the last entry counts", () => {
  const app = (name: string, version: string) => ({ uri: "", resource: { name, version } });
  const own = "Régulation_de_température";
  expect(latestVersion([app(own, "1"), app(own, "2"), app("Thermostat", "3")])).toBe("2");
});
