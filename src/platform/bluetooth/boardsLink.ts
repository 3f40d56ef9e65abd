import type { CentralCalls, FromBoards } from "../../../simulator/protocol/bluetooth";
import { PhoneSocket } from "../web/offlineSwitch";

interface Waiting {
  resolve(answer: unknown): void;
  reject(error: Error): void;
}

export type BoardsEvent = Exclude<FromBoards, { type: "answer" | "refusal" }>;

/** The connection to the simulated boards: opened by the first call, and anew after it was lost. */
export function createBoardsLink(onEvent: (event: BoardsEvent) => void, onLost: () => void) {
  const waiting = new Map<number, Waiting>();
  let socket: Promise<WebSocket> | undefined;
  let lastNumber = 0;

  function receive(message: FromBoards) {
    if (message.type !== "answer" && message.type !== "refusal") {
      onEvent(message);
      return;
    }
    const caller = waiting.get(message.number);
    waiting.delete(message.number);
    if (message.type === "answer") caller?.resolve(message.answer);
    else caller?.reject(new Error(message.reason));
  }

  function open(): Promise<WebSocket> {
    return new Promise((resolve, reject) => {
      const opening = new PhoneSocket(`${window.location.origin.replace(/^http/, "ws")}/_ble/central`);
      opening.onopen = () => resolve(opening);
      opening.onmessage = ({ data }) => receive(JSON.parse(data) as FromBoards);
      opening.onclose = () => {
        socket = undefined;
        const error = new Error("There is no Bluetooth in reach.");
        reject(error);
        for (const caller of waiting.values()) caller.reject(error);
        waiting.clear();
        onLost();
      };
    });
  }

  return async function call<C extends keyof CentralCalls>(
    name: C,
    detail: CentralCalls[C]["ask"],
  ): Promise<CentralCalls[C]["answer"]> {
    socket ??= open();
    const opened = await socket;
    lastNumber += 1;
    const number = lastNumber;
    return new Promise((resolve, reject) => {
      waiting.set(number, { resolve: (answer) => resolve(answer as CentralCalls[C]["answer"]), reject });
      opened.send(JSON.stringify({ number, call: name, detail }));
    });
  };
}
