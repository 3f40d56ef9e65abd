import type { BluetoothCentral, Peripheral } from "@/platform/bluetooth/types";
import { pause } from "@/timing";
import { BoardSearch, passOver } from "./BoardSearch";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const kit = (id: string, rssi: number): Peripheral => ({ id, name: `QVN-438101_${id}`, rssi });

/** Resolves to what a search finds among boards that are heard in turn, again and again. */
async function search(...boards: Peripheral[]) {
  const found: unknown[] = [];
  const central = {
    connectedPeripherals: async () => [],
    isConnected: async (id: string) => id === "ASKING",
    disconnect: async () => undefined,
    scan: async () => undefined,
    stopScan: async () => undefined,
  };
  const searching = new BoardSearch({
    central: central as unknown as BluetoothCentral,
    pairedDevices: () => [{ id: 7, name: "Driveway", address: "MINE" }],
    // An iPhone has to connect to a board to learn its address, and tries for long.
    addressOf: ({ id }) => {
      if (id.startsWith("SILENT")) return new Promise(() => undefined);
      return id === "ASKING" ? pause(20_000).then(() => id) : Promise.resolve(id);
    },
    onAlreadyHere: () => undefined,
    onFound: ({ id }) => found.push(id),
    onNothingFound: (hasForeignBoard) => found.push({ hasForeignBoard }),
  });
  await searching.start({ strictType: true, productReferences: ["QVN-438101"] });
  for (let time = 0; time < 25_000; time += 100) {
    const board = boards[(time / 100) % boards.length];
    if (board && time < 7000) searching.handleDiscovered(board);
    await jest.advanceTimersByTimeAsync(100);
  }
  return found;
}

test("of several new boards, a search finds the nearest, even if another one is discovered first", async () => {
  const fading = [kit("NEAR", -90), kit("NEAR", -50)];
  expect(await search(kit("UNMEASURED", 127), kit("FAR", -80), ...fading, kit("MINE", -40))).toEqual([
    "NEAR",
  ]);
  expect(await search(kit("UNMEASURED", 127))).toEqual(["UNMEASURED"]);
});

test("boards that don't answer neither hide another board nor hold up the search", async () => {
  const silent = [kit("SILENT 1", -40), kit("SILENT 2", -50)];
  expect(await search(...silent, kit("FAR", -80))).toEqual(["FAR"]);
  expect(await search(...silent)).toEqual([{ hasForeignBoard: false }]);
});

test("a board is found although the user reads the iPhone's question whether to pair for 20 s", async () => {
  expect(await search(kit("ASKING", -40))).toEqual(["ASKING"]);
});

test("another account's board is skipped until a second search finds no other board either", async () => {
  passOver("NEIGHBOUR'S");
  const neighbours = kit("NEIGHBOUR'S", -40);
  expect(await search(neighbours, kit("OWN", -70))).toEqual(["OWN"]);
  expect(await search(neighbours)).toEqual([{ hasForeignBoard: true }]);
  expect(await search(neighbours)).toEqual(["NEIGHBOUR'S"]);
});
