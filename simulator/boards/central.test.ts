import { EventEmitter } from "node:events";
import type { CentralCalls, FromBoards } from "../protocol/bluetooth";
import { createBoards } from "./central";

const name = "QVN-438101_12AB";
const board = "C4:5B:BE:10:12:AB";

function createPhone(boards: ReturnType<typeof createBoards>) {
  const socket = new EventEmitter() as EventEmitter & { send(text: string): void };
  const heard: FromBoards[] = [];
  const waiting = new Map<number, (message: FromBoards) => void>();
  let number = 0;
  socket.send = (text) => {
    const message = JSON.parse(text) as FromBoards;
    if ("number" in message) waiting.get(message.number)?.(message);
    else heard.push(message);
  };
  boards.handleBle(socket as never);
  const call = <C extends keyof CentralCalls>(name: C, detail: CentralCalls[C]["ask"]) =>
    new Promise<FromBoards>((resolve) => {
      number += 1;
      waiting.set(number, resolve);
      socket.emit("message", JSON.stringify({ number, call: name, detail }));
    });
  return { call, heard };
}

const textOf = (message: FromBoards) =>
  message.type === "answer" ? Buffer.from(message.answer as number[]).toString() : message.type;

test("a board reacts to a write in its own time, and its link ends with its power", async () => {
  const later: (() => void)[] = [];
  const after = (_delay: number, run: () => void) => {
    later.push(run);
    return () => undefined;
  };
  const boards = createBoards({ after });
  const { call, heard } = createPhone(boards);
  const status = async () => textOf(await call("read", { board, characteristic: "b030" }));

  expect((await call("read", { board, characteristic: "b030" })).type).toBe("refusal");
  await call("connect", { board });
  await call("write", { board, characteristic: "b033", value: [...Buffer.from("1")] });
  expect(await status()).toBe("disconnected");
  later.shift()?.();
  expect(await status()).toBe("connecting");
  later.shift()?.();
  expect(await status()).toBe("connected");

  boards.setScript(name, { reachable: false });
  expect(heard.at(-1)).toEqual({ type: "disconnected", board });
  expect(await status()).toBe("refusal");
});
