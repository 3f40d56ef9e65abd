/** The phone's Bluetooth talks to the simulated boards in JSON texts over the WebSocket `/_ble/central`. */

export interface SeenBoard {
  /** The board's Bluetooth address, in capitals. */
  id: string;
  name: string;
  /** The strength of its signal in dBm; 127 where the phone has measured none. */
  rssi: number;
}

interface FoundCharacteristic {
  service: string;
  characteristic: string;
  readable: boolean;
  writable: boolean;
}

interface CharacteristicOfBoard {
  board: string;
  characteristic: string;
}

/** What the phone asks, and what it is answered. Values are the characteristic's bytes. */
export interface CentralCalls {
  scan: { ask: { seconds: number }; answer: null };
  "stop-scan": { ask: Record<string, never>; answer: null };
  connect: { ask: { board: string }; answer: null };
  disconnect: { ask: { board: string }; answer: null };
  connected: { ask: Record<string, never>; answer: SeenBoard[] };
  discover: { ask: { board: string }; answer: { board: SeenBoard; characteristics: FoundCharacteristic[] } };
  read: { ask: CharacteristicOfBoard; answer: number[] };
  write: { ask: CharacteristicOfBoard & { value: number[] }; answer: null };
}

export type CentralCall = {
  [C in keyof CentralCalls]: { number: number; call: C; detail: CentralCalls[C]["ask"] };
}[keyof CentralCalls];

export type FromBoards =
  | { type: "answer"; number: number; answer: unknown }
  | { type: "refusal"; number: number; reason: string }
  | { type: "discovered"; board: SeenBoard }
  | { type: "scan-stopped" }
  | { type: "connected"; board: string }
  | { type: "disconnected"; board: string };

/** One step of what a board does by itself. */
export interface BoardStep {
  /** Milliseconds after the step before. */
  after: number;
  /** Characteristic codes and their new texts. */
  set?: Record<string, string>;
  reachable?: boolean;
}

/** Disturbs one call. A call that is only held up, by `delayMs` or `hold`, succeeds; any other fails. */
export interface BoardFault {
  call: "connect" | "discover" | "read" | "write";
  /** Only where the call is about this characteristic. */
  code?: string;
  delayMs?: number;
  /** Holds the call back, under this name, until it is let go. */
  hold?: string;
  dropLink?: boolean;
  /** The board does what it was asked; only its answer is late, or lost. */
  isDone?: boolean;
}

/** Changes a board's state, behaviour and faults; what is left out stays as it is. */
export interface BoardScript {
  values?: Record<string, string>;
  /** Other words than the simulated boards', by characteristic: what phones read in place of a text. */
  words?: Record<string, Record<string, string>>;
  /** The strength of its signal at the phone, in dBm: the nearer, the stronger. */
  rssi?: number;
  /** `false` is out of reach or without power: the board is not seen, and its link is lost. */
  reachable?: boolean;
  /** Seen, but each attempt to connect fails. */
  refusesConnection?: boolean;
  /** Characteristics whose reads and writes fail. */
  failing?: string[];
  next?: BoardFault[];
  /** How long a leaf of its gate takes for its whole way, in milliseconds. */
  travelTime?: number;
  /** The link is lost now; the board stays in reach. */
  dropLink?: boolean;
  /**
   * By characteristic: the steps that follow a write of anything but an empty text or "0", in place of the board's
   * own behaviour.
   */
  reactions?: Record<string, BoardStep[]>;
  /** By characteristic: steps that begin now, in place of the remaining steps of its last write. */
  perform?: Record<string, BoardStep[]>;
  /** What somebody beside the board does to it now: one of the `deeds` of the board's model. */
  deed?: string;
}
