import type { WebSocket } from "ws";
import type {
  BoardScript,
  BoardStep,
  CentralCall,
  CentralCalls,
  FromBoards,
  SeenBoard,
} from "../protocol/bluetooth";
import type { JournalEntry } from "../world/journal";
import { type BoardModel, defaultBoards } from "./defaultBoards";

/** The 16-bit codes of the tables stand on this service of every board. */
const SERVICE = "b0ff";
const READ_TIME = 40;
const CONNECT_TIME = 300;

interface Board extends SeenBoard {
  values: Map<string, string>;
  reactions: Record<string, BoardStep[]>;
  /** What runs after a write, by characteristic: a new write starts it over. */
  running: Map<string, () => void>;
  reachable: boolean;
  refusesConnection: boolean;
  failing: string[];
  links: Set<Link>;
}

/** One phone. */
interface Link {
  tell(message: FromBoards): void;
}

interface BoardsOptions {
  boards?: BoardModel[];
  /** Runs something later, in the time of the simulated world; answers how to call it off. */
  after?: (delay: number, run: () => void) => () => void;
  log?: (entry: Omit<JournalEntry, "n" | "at">) => void;
  /** A board's state changed. */
  onChange?: () => void;
}

interface BoardState extends SeenBoard {
  reachable: boolean;
  connected: boolean;
  values: Record<string, string>;
}

export interface Boards {
  list(): BoardState[];
  /** Fails when no board has this name. */
  setScript(name: string, script: BoardScript): void;
  add(model: BoardModel): void;
  /** Every board as it left the factory. */
  reset(): void;
  handleBle(socket: WebSocket): void;
}

function realTime(delay: number, run: () => void): () => void {
  const timer = setTimeout(run, delay);
  return () => clearTimeout(timer);
}

function readCall(text: string): CentralCall | undefined {
  try {
    const asked = JSON.parse(text);
    return typeof asked?.call === "string" ? asked : undefined;
  } catch {
    return undefined;
  }
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const seen = ({ id, name, rssi }: Board): SeenBoard => ({ id, name, rssi });

export function createBoards({
  boards: models = defaultBoards,
  after = realTime,
  log = () => undefined,
  onChange = () => undefined,
}: BoardsOptions = {}): Boards {
  const boards = new Map<string, Board>();

  function add(model: BoardModel) {
    boards.set(model.address, {
      id: model.address,
      name: model.name,
      rssi: -50 - boards.size * 4,
      values: new Map(Object.entries(model.values)),
      reactions: model.reactions,
      running: new Map(),
      reachable: true,
      refusesConnection: false,
      failing: [],
      links: new Set(),
    });
    onChange();
  }

  function loseLinks(board: Board) {
    for (const link of board.links) link.tell({ type: "disconnected", board: board.id });
    board.links.clear();
  }

  function setReachable(board: Board, reachable: boolean) {
    board.reachable = reachable;
    if (!reachable) loseLinks(board);
  }

  function perform(board: Board, code: string, steps: BoardStep[]) {
    board.running.get(code)?.();
    run(board, code, steps);
  }

  function run(board: Board, code: string, [step, ...rest]: BoardStep[]) {
    if (!step) return;
    const cancel = after(step.after, () => {
      for (const [other, text] of Object.entries(step.set ?? {})) board.values.set(other, text);
      if (step.reachable !== undefined) setReachable(board, step.reachable);
      onChange();
      run(board, code, rest);
    });
    board.running.set(code, cancel);
  }

  function boardOf(id: string): Board {
    const board = boards.get(id.toUpperCase());
    if (!board?.reachable) throw new Error(`Board ${id} is not in reach.`);
    return board;
  }

  function linkedBoard(id: string, link: Link, code: string): Board {
    const board = boardOf(id);
    if (!board.links.has(link)) throw new Error(`Board ${id} is not connected.`);
    if (!board.values.has(code)) throw new Error(`Board ${id} has no characteristic ${code}.`);
    if (board.failing.includes(code)) throw new Error(`Characteristic ${code} does not answer.`);
    return board;
  }

  function write(board: Board, code: string, text: string) {
    board.values.set(code, text);
    log({ kind: "ble-write", board: board.name, code, value: text });
    if (text !== "" && text !== "0") perform(board, code, board.reactions[code] ?? []);
    onChange();
  }

  function serve(link: Link) {
    let stopScan: (() => void) | undefined;

    const endScan = () => {
      if (!stopScan) return;
      stopScan();
      stopScan = undefined;
      link.tell({ type: "scan-stopped" });
    };

    const calls: { [C in keyof CentralCalls]: (ask: CentralCalls[C]["ask"]) => unknown } = {
      scan({ seconds }) {
        endScan();
        const reached = [...boards.values()].filter((board) => board.reachable && !board.links.size);
        const timers = reached.map((board, index) =>
          setTimeout(() => link.tell({ type: "discovered", board: seen(board) }), 250 * (index + 1)),
        );
        timers.push(setTimeout(endScan, seconds * 1000));
        stopScan = () => timers.forEach(clearTimeout);
        return null;
      },
      "stop-scan"() {
        endScan();
        return null;
      },
      async connect({ board: id }) {
        await wait(CONNECT_TIME);
        const board = boardOf(id);
        if (board.refusesConnection) throw new Error(`Board ${id} refuses the connection.`);
        if (board.links.has(link)) return null;
        board.links.add(link);
        link.tell({ type: "connected", board: board.id });
        onChange();
        return null;
      },
      disconnect({ board: id }) {
        const board = boards.get(id.toUpperCase());
        if (board?.links.delete(link)) link.tell({ type: "disconnected", board: board.id });
        onChange();
        return null;
      },
      connected: () => [...boards.values()].filter((board) => board.links.has(link)).map(seen),
      discover({ board: id }) {
        const board = boardOf(id);
        if (!board.links.has(link)) throw new Error(`Board ${id} is not connected.`);
        const characteristics = [...board.values.keys()].map((characteristic) => ({
          service: SERVICE,
          characteristic,
          readable: true,
          writable: true,
        }));
        return { board: seen(board), characteristics };
      },
      async read({ board: id, characteristic }) {
        await wait(READ_TIME);
        const board = linkedBoard(id, link, characteristic);
        const text = board.values.get(characteristic) ?? "";
        log({ kind: "ble-read", board: board.name, code: characteristic, value: text });
        return [...Buffer.from(text, "utf8")];
      },
      async write({ board: id, characteristic, value }) {
        await wait(READ_TIME);
        write(linkedBoard(id, link, characteristic), characteristic, Buffer.from(value).toString("utf8"));
        return null;
      },
    };

    return {
      async answer({ number, call, detail }: CentralCall) {
        try {
          if (!Object.hasOwn(calls, call)) throw new Error(`Unknown call ${call}.`);
          const answer = await calls[call](detail as never);
          link.tell({ type: "answer", number, answer });
        } catch (error) {
          link.tell({ type: "refusal", number, reason: (error as Error).message });
        }
      },
      leave() {
        stopScan?.();
        for (const board of boards.values()) board.links.delete(link);
        onChange();
      },
    };
  }

  for (const model of models) add(model);

  return {
    add,
    list: () =>
      [...boards.values()].map((board) => ({
        ...seen(board),
        reachable: board.reachable,
        connected: board.links.size > 0,
        values: Object.fromEntries(board.values),
      })),
    setScript(name, { values = {}, reachable, refusesConnection, failing, reactions, perform: now = {} }) {
      const board = [...boards.values()].find((candidate) => candidate.name === name);
      if (!board) throw new Error(`No board is called ${name}.`);
      for (const [code, text] of Object.entries(values)) board.values.set(code, text);
      Object.assign(board, {
        refusesConnection: refusesConnection ?? board.refusesConnection,
        failing: failing ?? board.failing,
        reactions: { ...board.reactions, ...reactions },
      });
      if (reachable !== undefined) setReachable(board, reachable);
      for (const [code, steps] of Object.entries(now)) perform(board, code, steps);
      onChange();
    },
    reset() {
      for (const board of boards.values()) {
        for (const cancel of board.running.values()) cancel();
        loseLinks(board);
      }
      boards.clear();
      for (const model of models) add(model);
    },
    handleBle(socket) {
      const link: Link = { tell: (message) => socket.send(JSON.stringify(message)) };
      const phone = serve(link);
      socket.on("message", (data) => {
        const asked = readCall(String(data));
        if (asked) phone.answer(asked);
        else link.tell({ type: "refusal", number: -1, reason: `No call that a phone makes: ${data}` });
      });
      socket.on("error", () => socket.terminate());
      socket.on("close", phone.leave);
    },
  };
}
