import { type IncomingMessage, request } from "node:http";

async function read(answer: IncomingMessage): Promise<Response> {
  const parts: Buffer[] = [];
  for await (const part of answer) parts.push(part);
  return {
    status: answer.statusCode,
    headers: new Map(Object.entries(answer.headers)) as unknown,
    text: async () => Buffer.concat(parts).toString(),
    json: async () => JSON.parse(Buffer.concat(parts).toString()),
  } as Response;
}

let underWay = 0;

/** Whether an answer is still to come. */
export const isAsking = () => underWay > 0;

/** Unit tests have no phone whose fetch could be used: this one goes out through Node. */
export function nodeFetch(url: string, { method, headers, body, signal }: RequestInit = {}) {
  underWay += 1;
  const answer = new Promise<Response>((resolve, reject) => {
    const call = request(url, { method, headers: headers as Record<string, string>, agent: false });
    // Node adds no length to a DELETE by itself, and the cloud would then not read its body.
    if (body) call.setHeader("Content-Length", Buffer.byteLength(body as string));
    call.on("error", reject);
    // Also rejects if the answer breaks off.
    call.on("response", (answer) => read(answer).then(resolve, reject));
    signal?.addEventListener("abort", () => call.destroy(new Error("aborted")));
    call.end(body as string | undefined);
  });
  return answer.finally(() => {
    underWay -= 1;
  });
}
