import type { ServerResponse } from "node:http";
import { filmOf, keyFrameBefore } from "./film";

const HEADER = 20;

/** Returns a WebP file: its header, then a key frame of the film. */
function photo(second: number): Buffer {
  const film = filmOf("capture");
  const frame = film.frames[keyFrameBefore(film, second)] as Buffer;
  const file = Buffer.alloc(HEADER + frame.length + (frame.length % 2));
  file.write("RIFF");
  file.writeUInt32LE(file.length - 8, 4);
  file.write("WEBPVP8 ", 8);
  file.writeUInt32LE(frame.length, 16);
  frame.copy(file, HEADER);
  return file;
}

async function video(second: number, length: number): Promise<Buffer> {
  const { BufferTarget, EncodedPacket, EncodedVideoPacketSource, Output, WebMOutputFormat } = await import(
    "mediabunny"
  );
  const film = filmOf("capture");
  const { rate, width, height, frames } = film;
  const first = keyFrameBefore(film, second);
  const target = new BufferTarget();
  const output = new Output({ format: new WebMOutputFormat(), target });
  const source = new EncodedVideoPacketSource("vp8");
  output.addVideoTrack(source, { frameRate: rate });
  await output.start();
  const decoderConfig = { codec: "vp8", codedWidth: width, codedHeight: height };
  for (let index = 0; index < length * rate; index += 1) {
    const frame = frames[(first + index) % frames.length] as Buffer;
    const kind = (frame[0] as number) & 1 ? "delta" : "key";
    await source.add(new EncodedPacket(frame, kind, index / rate, 1 / rate), { decoderConfig });
  }
  await output.finalize();
  return Buffer.from(target.buffer as ArrayBuffer);
}

/** "/captures/12.webp" is the picture at second 12 of the minute, "/captures/12-8.webm" a film of 8 s from there. */
export const photoPath = (time: number) => `/captures/${new Date(time).getSeconds()}.webp`;
export const videoPath = (time: number, length: number) =>
  `/captures/${new Date(time).getSeconds()}-${Math.min(Math.max(Math.ceil(length / 1000), 1), 60)}.webm`;

async function contentAt(address: string): Promise<[type: string, content: Buffer] | undefined> {
  const [, type, base64] = /^data:(.+);base64,(.+)$/.exec(address) ?? [];
  if (type && base64) return [type, Buffer.from(base64, "base64")];
  const [, second, length] = /^\/captures\/(\d+)(?:\.webp|-(\d+)\.webm)$/.exec(address) ?? [];
  if (second === undefined) return undefined;
  return length
    ? ["video/webm", await video(Number(second), Number(length))]
    : ["image/webp", photo(Number(second))];
}

/** Serves a capture by its path, or the picture of a `data:` address. Resolves to `false` if there is none. */
export async function servePicture(response: ServerResponse, address: string): Promise<boolean> {
  const [type, content] = (await contentAt(address)) ?? [];
  if (!type || !content) return false;
  response.writeHead(200, { "Content-Type": type, "Content-Length": content.length }).end(content);
  return true;
}
