import { getNetworks, networksIn } from "./boardNetworks";
import { byteToString, stringToByte } from "./boardText";

const listed = (ssid: string) => JSON.stringify({ ssid, rssi: -50 });

test.each([
  [
    "braces in names",
    [listed("Free Wifi :-}"), listed("{}"), listed("Maison")],
    ["Free Wifi :-}", "{}", "Maison"],
  ],
  ["quotes and commas in names", [listed('5", 6\\"}'), listed("Maison")], ['5", 6\\"}', "Maison"]],
  ["a quote that the board doesn't escape", ['{"ssid":"Bob"s}","rssi":-50}', listed("Maison")], ["Maison"]],
  ["entries without a name", ['{"ssid":null}', '{"rssi":-50}', listed("Maison")], ["Maison"]],
  [
    "a name that looks like a read error",
    [listed("ble read error :"), listed("Maison")],
    ["ble read error :", "Maison"],
  ],
  ["an end that is cut off", [listed("Maison"), '{"ssid":"Ate'], ["Maison"]],
])("a list of networks is read in spite of %s", (_, entries, names) => {
  for (const text of [`[${entries.join(",")}]`, entries.join(";")])
    expect(networksIn(text).map(({ ssid }) => ssid)).toEqual(names);
});

test.each([
  ["for 2 s", 2000, ["Maison"]],
  ["for 7 s", 7000, ["Maison"]],
  ["without hearing any network", Number.POSITIVE_INFINITY, []],
])("a board that listens %s tells what it has heard", async (_, listening, names) => {
  jest.useFakeTimers();
  let end = 0;
  const finding = getNetworks({
    // Each order makes the board begin anew.
    write: async () => {
      end = Date.now() + listening;
      return undefined;
    },
    read: async () => (Date.now() < end ? "[]" : `[${listed("Maison")}]`),
  });
  await jest.advanceTimersByTimeAsync(15_000);
  expect((await finding).map(({ ssid }) => ssid)).toEqual(names);
  jest.useRealTimers();
});

test("a network's name that was cut inside a character is written back as it was read", () => {
  const name = [...stringToByte("Père et fils, 3ème étage 🏠").slice(0, -2), 0x80];
  const [network] = networksIn(
    byteToString([...stringToByte('[{"ssid":"'), ...name, ...stringToByte('"}]')]),
  );
  expect(network?.ssid).toMatch(/^Père et fils, 3ème étage /);
  expect(stringToByte(network?.ssid ?? "")).toEqual(name);
});
