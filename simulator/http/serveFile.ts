import { readFile, stat } from "node:fs/promises";
import type { IncomingMessage, ServerResponse } from "node:http";
import { extname, join, normalize } from "node:path";

const types: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".webp": "image/webp",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
  ".woff2": "font/woff2",
  ".wasm": "application/wasm",
  ".map": "application/json",
  ".mp3": "audio/mpeg",
  ".mp4": "video/mp4",
};

async function changeTime(path: string): Promise<number | undefined> {
  const found = await stat(path).catch(() => undefined);
  return found?.isFile() ? found.mtimeMs : undefined;
}

/** Resolves to whether a file was served. A path without a file of its own gets `fallback`, if one is given. */
export async function serveFile(
  request: IncomingMessage,
  response: ServerResponse,
  folder: string,
  path: string,
  fallback?: string,
): Promise<boolean> {
  // Normalised as an absolute path, it can't lead out of the folder by "..".
  let file = join(folder, normalize(`/${path}`));
  if (path === "" || path.endsWith("/")) file = join(file, "index.html");
  let changed = await changeTime(file);
  if (changed === undefined && fallback && !extname(path)) {
    file = join(folder, fallback);
    changed = await changeTime(file);
  }
  if (changed === undefined) return false;

  const type = types[extname(file)] ?? "application/octet-stream";
  const tag = `"${changed}"`;
  const headers: Record<string, string> = { "Content-Type": type, ETag: tag, "Cache-Control": "no-cache" };
  if (request.headers["if-none-match"] === tag) {
    response.writeHead(304, headers).end();
    return true;
  }
  // Not compressed, because it stays on this machine.
  response.writeHead(200, headers).end(await readFile(file));
  return true;
}
