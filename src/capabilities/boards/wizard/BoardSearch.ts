import { findEntry } from "@/config/findEntry";
import { type BluetoothPairing, bluetoothPairing } from "@/config/products/pairing";
import { LOG } from "@/logger";
import type { BluetoothCentral, Peripheral } from "@/platform/bluetooth/types";
import type { RecordId } from "@/records/types";
import { recomposeName } from "../link/boardText";
import type { ScanOptions } from "./BleWizardContext";

const log = LOG.extend("BLE");

const SCAN_SECONDS = 7;
/** The user waits no longer, whatever the driver says. */
const PATIENCE = 10_000;

/** A device of the account that has a board. */
export interface PairedDevice {
  id: RecordId;
  name: string;
  /** The board's Bluetooth address, in capitals. */
  address: string | undefined;
}

interface SearchOptions {
  central: BluetoothCentral;
  pairedDevices(typeName: string): PairedDevice[];
  /** The address of a board that was seen, or nothing where the board doesn't tell. */
  addressOf(peripheral: Peripheral): Promise<string | undefined>;
  onSeen(modelKey: string): void;
  onAlreadyHere(devices: PairedDevice[]): void;
  onFound(peripheral: Peripheral, product: BluetoothPairing): void;
  onNothingFound(): void;
}

interface Search {
  references: string[] | undefined;
  seen: Set<string>;
  alreadyHere: PairedDevice[];
  /** Boards are looked at one after the other. */
  looking: Promise<void>;
  timer?: ReturnType<typeof setTimeout>;
}

/** Looks for a board that isn't on the account yet. One search at a time: a new one ends the one before. */
export class BoardSearch {
  private search: Search | undefined;

  constructor(private readonly options: SearchOptions) {}

  async start({ strictType, productReferences }: ScanOptions): Promise<void> {
    await this.stop();
    const search: Search = {
      references: strictType ? productReferences : undefined,
      seen: new Set(),
      alreadyHere: [],
      looking: Promise.resolve(),
    };
    this.search = search;
    this.options.onAlreadyHere([]);
    const { central } = this.options;
    try {
      // A connected board doesn't advertise.
      const connected = await central.connectedPeripherals();
      await Promise.allSettled(connected.map(({ id }) => central.disconnect(id)));
      if (this.search !== search) return;
      // A phone whose Bluetooth was just turned off never answers.
      search.timer = setTimeout(() => this.giveUp(search), PATIENCE);
      await central.scan(SCAN_SECONDS);
    } catch (error) {
      log.debug("No scan", error);
      await this.giveUp(search);
    }
  }

  async stop(): Promise<void> {
    const { search } = this;
    if (!search) return;
    this.search = undefined;
    clearTimeout(search.timer);
    await this.options.central.stopScan().catch((error) => log.debug("Scan not stopped", error));
  }

  private async giveUp(search: Search): Promise<void> {
    await search.looking;
    if (this.search !== search) return;
    await this.stop();
    this.options.onNothingFound();
  }

  handleDiscovered(peripheral: Peripheral): void {
    const { search } = this;
    const { id, name } = peripheral;
    if (!search || !name || search.seen.has(id)) return;
    const key = recomposeName(name);
    if (search.references && !search.references.includes(key)) return;
    search.seen.add(id);
    const product = findEntry(bluetoothPairing, key);
    if (!product) return;
    this.options.onSeen(key);
    search.looking = search.looking.then(() => this.look(search, peripheral, product));
  }

  private async look(search: Search, peripheral: Peripheral, product: BluetoothPairing): Promise<void> {
    if (this.search !== search) return;
    const address = await this.options.addressOf(peripheral).catch(() => undefined);
    if (this.search !== search || !address) return this.release(peripheral);
    const known = this.options.pairedDevices(product.typeName).find((device) => device.address === address);
    if (known) {
      search.alreadyHere = [...search.alreadyHere, known];
      this.options.onAlreadyHere(search.alreadyHere);
      return this.release(peripheral);
    }
    await this.stop();
    this.options.onFound(peripheral, product);
  }

  /** Where only the board itself tells its address, it had to be connected. */
  private async release({ id }: Peripheral): Promise<void> {
    const { central } = this.options;
    if (await central.isConnected(id)) await central.disconnect(id).catch(() => undefined);
  }
}
