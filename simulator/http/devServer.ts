/*
 * Relays traffic to the address given to the constructor. serve pipes an ordinary request and its
 * answer through, while connect joins both sockets after a protocol upgrade, such as that of a
 * WebSocket.
 */
import { request as ask, type IncomingMessage, type ServerResponse } from "node:http";
import type { Duplex } from "node:stream";

/** Hands requests on to the bundler that builds the app anew on each change. */
export class DevServer {
  constructor(private readonly address: string) {}

  serve(request: IncomingMessage, response: ServerResponse, path: string): void {
    const { method, headers } = request;
    const onward = ask(`${this.address}${path}`, { method, headers }, (answer) => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(response);
    });
    onward.on("error", () => {
      response.writeHead(502, { "Content-Type": "text/plain", Refresh: "2" });
      response.end(`The bundler at ${this.address} does not answer yet; this page tries again by itself.`);
    });
    request.pipe(onward);
  }

  connect(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    const onward = ask(`${this.address}${request.url}`, { headers: request.headers });
    onward.on("upgrade", (answer, far) => {
      const headers = Object.entries(answer.headers).map(([name, value]) => `${name}: ${value}\r\n`);
      // After an upgrade request Node hands over the bare socket, so the status line, the headers
      // and the blank line that ends them must be written by hand.
      socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join("")}\r\n`);
      // These bytes came right behind the handshake and have already been read from the socket, so
      // the pipe below would miss them.
      if (head.length > 0) far.write(head);
      far.on("error", () => socket.destroy());
      socket.on("error", () => far.destroy());
      far.pipe(socket).pipe(far);
    });
    // An ordinary response means that the upgrade was declined, which leaves nothing to join.
    onward.on("response", () => socket.destroy());
    onward.on("error", () => socket.destroy());
    onward.end();
  }
}
