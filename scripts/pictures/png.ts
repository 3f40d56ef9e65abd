import { deflateSync } from "node:zlib";

/** Width, height and the red, green, blue and opacity of each pixel. */
interface Pixels {
  width: number;
  height: number;
  data: Uint8Array;
}

const MAX_COLORS = 256;

function crc32(bytes: Uint8Array): number {
  let crc = ~0;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  return ~crc >>> 0;
}

function chunk(type: string, content: Uint8Array): Buffer {
  const body = Buffer.concat([Buffer.from(type, "latin1"), content]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(content.length);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, sum]);
}

/** Rounds each channel to `bits` bits, and numbers the colours that remain. */
function indexColors({ data }: Pixels, bits: number) {
  const step = 255 / (2 ** bits - 1);
  const coarse = (value = 0) => Math.round(Math.round(value / step) * step);
  const numbers = new Map<number, number>();
  const indexes = new Uint8Array(data.length / 4);
  for (let pixel = 0; pixel < indexes.length; pixel++) {
    const alpha = coarse(data[pixel * 4 + 3]);
    const [red, green, blue] = alpha ? [0, 1, 2].map((part) => coarse(data[pixel * 4 + part])) : [0, 0, 0];
    const color = Buffer.from([red ?? 0, green ?? 0, blue ?? 0, alpha]).readUInt32BE();
    let number = numbers.get(color);
    if (number === undefined) {
      number = numbers.size;
      numbers.set(color, number);
    }
    indexes[pixel] = number;
  }
  return { colors: [...numbers.keys()], indexes };
}

/** A PNG with a palette: flat pictures take a quarter of the room that way. */
export function encodePng(pixels: Pixels): Buffer {
  const { width, height } = pixels;
  let bits = 8;
  let indexed = indexColors(pixels, bits);
  while (indexed.colors.length > MAX_COLORS) indexed = indexColors(pixels, --bits);

  const palette = indexed.colors.map((color) => {
    const bytes = Buffer.alloc(4);
    bytes.writeUInt32BE(color);
    return bytes;
  });
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8);
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++)
    rows.set(indexed.indexes.subarray(y * width, (y + 1) * width), y * (width + 1) + 1);

  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk("IHDR", header),
    chunk("PLTE", Buffer.concat(palette.map((color) => color.subarray(0, 3)))),
    chunk("tRNS", Buffer.from(palette.map((color) => color[3] ?? 255))),
    chunk("IDAT", deflateSync(rows, { level: 9 })),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}
