import { networksIn } from "./boardNetworks";
import { byteToString, stringToByte } from "./boardText";

const listed = (ssid: string) => JSON.stringify({ ssid, rssi: -50 });

test.each([
  ["braces", [listed("Free Wifi :-}"), listed("{}"), listed("Maison")], ["Free Wifi :-}", "{}", "Maison"]],
  ["quotes and commas", [listed('5", 6\\"}'), listed("Maison")], ['5", 6\\"}', "Maison"]],
  ["a quote that the board doesn't mask", ['{"ssid":"Bob"s}","rssi":-50}', listed("Maison")], ["Maison"]],
  ["no name of text", ['{"ssid":null}', '{"rssi":-50}', listed("Maison")], ["Maison"]],
  ["a name of one's own", [listed("ble read error :"), listed("Maison")], ["ble read error :", "Maison"]],
  ["a list that is cut off", [listed("Maison"), '{"ssid":"Ate'], ["Maison"]],
])("%s hide no other network", (_, entries, names) => {
  for (const text of [`[${entries.join(",")}]`, entries.join(";")])
    expect(networksIn(text).map(({ ssid }) => ssid)).toEqual(names);
});

test("a name that was cut in the middle of a character is written as it was read", () => {
  const name = [...stringToByte("Père et fils, 3ème étage 🏠").slice(0, -2), 0x80];
  const [network] = networksIn(
    byteToString([...stringToByte('[{"ssid":"'), ...name, ...stringToByte('"}]')]),
  );
  expect(network?.ssid).toMatch(/^Père et fils, 3ème étage /);
  expect(stringToByte(network?.ssid ?? "")).toEqual(name);
});
