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

test("a board joins the Wi-Fi after a while, or reports why it can't", async () => {
  const later: (() => void)[] = [];
  const after = (_delay: number, run: () => void) => {
    later.push(run);
    return () => undefined;
  };
  const online: boolean[] = [];
  const boards = createBoards({ after, onOnline: (_board, isOnline) => online.push(isOnline) });
  const { call, heard } = createPhone(boards);
  const write = (characteristic: string, text: string) =>
    call("write", { board, characteristic, value: [...Buffer.from(text)] });
  const status = async () => textOf(await call("read", { board, characteristic: "b030" }));
  const join = async (ssid: string, password: string) => {
    await write("b031", ssid);
    await write("b032", password);
    await write("b033", "1");
    const told = [await status()];
    while (later.length > 0) {
      later.shift()?.();
      told.push(await status());
    }
    return told;
  };

  await call("connect", { board });
  expect(await status()).toBe("refusal");
  await call("discover", { board });
  expect(await join("Elsewhere", "tournesol")).toEqual(["disconnected", "connecting", "ssid_not_found"]);
  expect(await join("Maison", "wrong")).toEqual(["ssid_not_found", "connecting", "auth_failed"]);
  expect(await join("Maison", "tournesol")).toEqual(["auth_failed", "connecting", "connected"]);
  expect(online).toEqual([true]);

  boards.setScript(name, { reachable: false });
  expect(heard.at(-1)).toEqual({ type: "disconnected", board });
  expect([await status(), ...online]).toEqual(["refusal", true, false]);
});

test("a phone can cancel a connection that is still being made, hears of its end, and can connect again", async () => {
  const boards = createBoards();
  const { call, heard } = createPhone(boards);
  boards.setScript(name, { next: [{ call: "connect", delayMs: 300 }] });
  const connecting = call("connect", { board });
  await call("disconnect", { board });
  expect((await connecting).type).toBe("refusal");
  expect((await call("connect", { board })).type).toBe("answer");
  expect(heard).toEqual([
    { type: "disconnected", board },
    { type: "connected", board },
  ]);
});
