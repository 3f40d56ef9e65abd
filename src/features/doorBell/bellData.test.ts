import { readBell } from "./bellData";

const bell = (deviceData: object) => readBell({ deviceData });

test("the history names known callers, and `lastMessage` is the newest message in it", () => {
  const history = [
    { i: "a", s: "accepted", t: 3 },
    { i: "b", s: "timeout", t: 2, m: "Back at five" },
    { i: "a", s: "rejected", t: 1, m: "Hello" },
  ];
  const { lastMessage, history: named } = bell({ identities: { b: { n: "Lena" } }, history });
  expect(named.map(({ n }) => n)).toEqual([false, "Lena", false]);
  expect(lastMessage).toMatchObject({ m: "Back at five", n: "Lena" });
});

test("a contact that the cloud keeps as `null` is gone, and its caller can be named anew", () => {
  const contacts = { a: null, b: { n: "Lena" } };
  expect(bell({ identities: contacts }).identities).toEqual([{ id: "b", name: "Lena" }]);
});

test.each([
  [{}, false],
  [{ gate: null }, false],
  [{ gate: -1 }, false],
  [{ gate: "-1" }, false],
  [{ gate: "12" }, true],
])("a bell whose record says %j has a gate: %s", (data, present) => {
  expect(bell(data).gatePresent).toBe(present);
});
