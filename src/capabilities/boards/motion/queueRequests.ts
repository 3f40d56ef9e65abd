import type { BluetoothCentral } from "@/platform/bluetooth/types";

interface Line {
  last: Promise<unknown>;
}

/**
 * The phone's Bluetooth with one request under way for each board. The driver has a queue of its own, which nothing
 * can overtake: what waits here instead leaves the way free for a stop. The end of a link drops what still waits.
 */
export function queueRequests(central: BluetoothCentral): BluetoothCentral {
  const lines = new Map<string, Line>();
  const end = (board: string) => lines.delete(board.toUpperCase());

  function take<T>(id: string, run: () => Promise<T>): Promise<T> {
    const board = id.toUpperCase();
    const line = lines.get(board) ?? { last: Promise.resolve() };
    lines.set(board, line);
    const turn = line.last.then(() => {
      if (lines.get(board) !== line) throw new Error(`The link to ${id} has ended.`);
      return run();
    });
    line.last = turn.catch(() => undefined);
    return turn;
  }

  central.subscribe("disconnected", ({ peripheral }) => end(peripheral));
  return {
    ...central,
    disconnect(id) {
      end(id);
      return central.disconnect(id);
    },
    retrieveServices: (id) => take(id, () => central.retrieveServices(id)),
    read: (id, ...where) => take(id, () => central.read(id, ...where)),
    write: (id, ...what) => take(id, () => central.write(id, ...what)),
  };
}
