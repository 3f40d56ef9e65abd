import type { BluetoothCentral } from "@/platform/bluetooth/types";

interface Line {
  last: Promise<unknown>;
}

/**
 * The phone's Bluetooth, with one request at a time for each board. Requests wait here because a stop couldn't overtake
 * them in the driver's own queue. The end of a link drops what still waits.
 */
export function queueRequests(central: BluetoothCentral): BluetoothCentral {
  const lines = new Map<string, Line>();
  const end = (board: string) => lines.delete(board.toUpperCase());

  function take<T>(id: string, run: () => Promise<T>): Promise<T> {
    const board = id.toUpperCase();
    const line = lines.get(board) ?? { last: Promise.resolve() };
    lines.set(board, line);
    const turn = line.last.then(() => {
      if (lines.get(board) !== line) throw new Error("The link has ended.");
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
