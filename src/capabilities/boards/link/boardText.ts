/** The part of an advertised name that tells the model: "qvn-438101-x_A1B2" is a "QVN-438101". */
export function recomposeName(name: string): string {
  const [stem = ""] = name.split("_");
  const [brand, number] = stem.split("-");
  return number === undefined ? stem : `${brand}-${number}`.toUpperCase();
}

/** Bytes that one write may carry. */
export const MAX_WRITE_SIZE = 185;

const characters = /[\xc2-\xdf][\x80-\xbf]|[\xe0-\xef][\x80-\xbf]{2}|[\xf0-\xf4][\x80-\xbf]{3}|[\x80-\xff]/g;
/**
 * A network's name may be cut inside a character. The stray bytes are kept as lone surrogates, so that they can be
 * written back unchanged.
 */
const LONE_SURROGATE = 0xdc00;

function charactersOf(bytes: string): string {
  const codes = Uint8Array.from(bytes, (byte) => byte.charCodeAt(0));
  return codes.length > 1
    ? new TextDecoder().decode(codes)
    : String.fromCharCode(LONE_SURROGATE + (codes[0] ?? 0));
}

function bytesOf(character: string): number[] {
  const byte = character.charCodeAt(0) - LONE_SURROGATE;
  return byte >= 0x80 && byte <= 0xff ? [byte] : [...new TextEncoder().encode(character)];
}

export const stringToByte = (text: string): number[] => [...text].flatMap(bytesOf);
export const byteToString = (bytes: number[]): string =>
  String.fromCharCode(...bytes).replace(characters, charactersOf);

const READ_ERROR = "ble read error";
const NOT_HERE = "not here";

/** The text that a failed read returns begins with this. */
export const bleReadErrorText = `${READ_ERROR} :`;
export const notHereText = NOT_HERE;

/** Returns whether a read has brought the setting's own text, and not an empty one. */
export const isReadable = (text: string | undefined): text is string =>
  Boolean(text) && text !== NOT_HERE && !text?.includes(READ_ERROR);

/** Resolves to the board's answer. Rejects if the read failed. */
export async function heard(reading: Promise<string>): Promise<string> {
  const text = await reading;
  if (text.startsWith(bleReadErrorText)) throw new Error(text);
  return text;
}

/** Drivers write a characteristic's UUID in full or in short, in capitals or not. The tables use its four digits. */
export function shortCode(uuid: string): string {
  const onBaseUUID = /^0000([0-9a-f]{4})-0000-1000-8000-00805f9b34fb$/.exec(uuid.toLowerCase());
  return onBaseUUID?.[1] ?? uuid.toLowerCase();
}
