/** Samples in a packet of 20 ms. Doors send their sound as G.711 µ-law. */
const PACKET = 160;
const RATE = 8000;
const BIAS = 132;

function encode(sample: number): number {
  const magnitude = Math.min(Math.abs(Math.round(sample * 32_000)), 32_635) + BIAS;
  const exponent = 31 - Math.clz32(magnitude) - 7;
  const mantissa = (magnitude >> (exponent + 3)) & 0x0f;
  return ~((sample < 0 ? 0x80 : 0) | (exponent << 4) | mantissa) & 0xff;
}

function decode(byte: number): number {
  const code = ~byte & 0xff;
  const magnitude = (((code & 0x0f) << 3) + BIAS) << ((code >> 4) & 7);
  return (magnitude - BIAS) / 32_000;
}

/** Two soft notes every three seconds. */
function noteAt(time: number): number {
  const place = time % 3;
  const [pitch, age] = place < 0.5 ? [660, place] : [528, place - 0.5];
  return age > 1.2 ? 0 : 0.2 * Math.exp(-4 * age) * Math.sin(2 * Math.PI * pitch * age);
}

export function speak(packet: number): Buffer {
  return Buffer.from(
    Array.from({ length: PACKET }, (_, sample) => encode(noteAt((packet * PACKET + sample) / RATE))),
  );
}

/** From 0, silence, to 1. */
export function loudnessOf(packet: Buffer): number {
  let sum = 0;
  for (const byte of packet) sum += decode(byte) ** 2;
  return Math.sqrt(sum / Math.max(packet.length, 1));
}
