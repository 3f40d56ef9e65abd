import type { BluetoothCentral, Peripheral } from "@/platform/bluetooth/types";
import { storage } from "@/platform/storage";
import { inTurn, pause, within } from "@/timing";
import { BoardLink } from "./BoardLink";
import { isReadable, recomposeName } from "./boardText";
import type { BoardPeripheral } from "./boardTypes";

/** iOS hides a board's address behind an identifier of its own, which is stored under this prefix and the address. */
const iosKeyPrefix = "ios_mac_tanslated_";
/** The same identifiers in memory, in case the iPhone's storage is full. */
const identifiers = new Map<string, string>();

const SCAN_SECONDS = 7;
const CONNECTING_LIMIT = 5000;
const LOOK = 200;

const isAddress = (id: string) => /^([0-9a-f]{2}:){5}[0-9a-f]{2}$/i.test(id);

/** The link over which a board was last asked for its address. */
let asking: BoardLink | undefined;

/**
 * Asks the board for its address, and remembers the phone's identifier under that address. Lets go of a board that isn't
 * the `sought` one.
 */
export async function readAddress(central: BluetoothCentral, { id, name }: Peripheral, sought?: string) {
  const link = new BoardLink({
    central,
    identify: async () => id,
    onConnected: () => undefined,
    onUnreachable: () => undefined,
  });
  link.setBoard({ id, name });
  asking = link;
  const address = await link.read("BLUETOOTH_MAC");
  if (sought && address.toUpperCase() !== sought) await link.disconnect();
  if (!isReadable(address)) return undefined;
  const known = address.toUpperCase();
  identifiers.set(known, id);
  await storage.set(iosKeyPrefix + known, JSON.stringify({ value: id })).catch(() => undefined);
  return known;
}

async function rememberedIdentifier(address: string): Promise<string | undefined> {
  const known = identifiers.get(address);
  if (known) return known;
  try {
    return JSON.parse((await storage.get(iosKeyPrefix + address)) ?? "{}").value;
  } catch {
    return undefined;
  }
}

/**
 * Resolves to whether this identifier still leads to the board: a phone restored from another one has new identifiers.
 */
async function isInReach(central: BluetoothCentral, id: string): Promise<boolean> {
  if (await central.isConnected(id)) return true;
  try {
    await within(CONNECTING_LIMIT, central.connect(id));
    return true;
  } catch {
    // The phone would otherwise connect as soon as the board comes near, and hide the board from everybody else.
    await central.disconnect(id).catch(() => undefined);
    return false;
  }
}

async function searchAddress(
  central: BluetoothCentral,
  address: string,
  model: string,
  isWanted: () => boolean,
) {
  const seen: Peripheral[] = [];
  const known = new Set<string>();
  let hasStopped = false;
  const subscriptions = [
    central.subscribe("discovered", (peripheral) => {
      // The first signals of a board may come without its name.
      if (known.has(peripheral.id) || !recomposeName(peripheral.name ?? "").startsWith(model)) return;
      known.add(peripheral.id);
      seen.push(peripheral);
    }),
    central.subscribe("scanStopped", () => {
      hasStopped = true;
    }),
  ];
  try {
    await central.scan(SCAN_SECONDS);
    while (isWanted() && (seen.length > 0 || !hasStopped)) {
      const next = seen.shift();
      if (!next) await pause(LOOK);
      else if ((await readAddress(central, next, address)) === address) return next.id;
    }
    return undefined;
  } finally {
    for (const unsubscribe of subscriptions) unsubscribe();
    await central.stopScan().catch(() => undefined);
  }
}

/** Resolves to the iPhone's identifier of a board. A board that a search found has no address, only the identifier. */
export async function identifierOnIos(
  central: BluetoothCentral,
  { id, name = "" }: BoardPeripheral,
  isWanted: () => boolean,
) {
  if (!isAddress(id)) return id;
  const address = id.toUpperCase();
  const remembered = await rememberedIdentifier(address);
  if (remembered && (await isInReach(central, remembered))) return remembered;
  // "QVN-4381XX" stands for a family of kits.
  const model = recomposeName(name).replace(/X+$/, "");
  // A page that was left may still be waiting for a board that is hard to reach. One that has been reached is heard out:
  // it may be this page's.
  if (isWanted() && !asking?.identifier) asking?.disconnect();
  // One search at a time: each ends the phone's scan for all, and none sees a board that another has connected.
  return inTurn("search for a board", async () => {
    const found = identifiers.get(address);
    if (found && (await central.isConnected(found))) return found;
    return isWanted() ? searchAddress(central, address, model, isWanted) : undefined;
  });
}
