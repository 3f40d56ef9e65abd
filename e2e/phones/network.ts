import { randomUUID } from "node:crypto";
import { request } from "node:http";
import { WebSocket } from "ws";

/** Sends an event of the phone to the app. */
export type Emit = (event: string, detail: unknown) => void;

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string };
}

/** React Native's network. Every address leads to `server`, the simulator. */
export function network(server: string, emit: Emit) {
  const contents = new Map<string, Buffer>();
  const sockets = new Map<number, WebSocket>();
  const addressOf = (address: string) => address.replace(/^\w+:\/\/[^/]+/, server);

  function send(id: number, { method, url, headers, data }: Request) {
    const end = (error: string | null) => emit("didCompleteNetworkResponse", [id, error, false]);
    const sent = request(addressOf(url), { method, headers }, (answer) => {
      const parts: Buffer[] = [];
      emit("didReceiveNetworkResponse", [id, answer.statusCode, answer.headers, url]);
      answer.on("data", (part) => parts.push(part));
      answer.on("error", ({ message }) => end(message));
      answer.on("end", () => {
        const blobId = randomUUID();
        const content = Buffer.concat(parts);
        contents.set(blobId, content);
        emit("didReceiveNetworkData", [id, { blobId, offset: 0, size: content.length, type: "" }]);
        end(null);
      });
    });
    sent.on("error", ({ message }) => end(message));
    sent.end(data?.string);
  }

  function connect(address: string, protocols: string[], _: unknown, id: number) {
    const socket = new WebSocket(addressOf(address).replace("http", "ws"), protocols);
    sockets.set(id, socket);
    socket.on("open", () => emit("websocketOpen", { id, protocol: socket.protocol }));
    socket.on("message", (text) => emit("websocketMessage", { id, type: "text", data: String(text) }));
    socket.on("close", (code) => emit("websocketClosed", { id, code, reason: "" }));
    socket.on("error", ({ message }) => emit("websocketFailed", { id, message }));
  }

  return {
    send,
    end() {
      for (const socket of sockets.values()) socket.terminate();
    },
    modules: {
      BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: "content", BLOB_URI_HOST: "kyvo" }) },
      FileReaderModule: {
        readAsText: async ({ blobId }: { blobId: string }) => String(contents.get(blobId)),
      },
      WebSocketModule: { connect, send: (text: string, id: number) => sockets.get(id)?.send(text) },
    },
  };
}

export type Send = ReturnType<typeof network>["send"];
