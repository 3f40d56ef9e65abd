/** The part of an advertised name that tells the model: "qvn-438101-x_A1B2" is a "QVN-438101". */
export function recomposeName(name: string): string {
  const [stem = ""] = name.split("_");
  const [brand, number] = stem.split("-");
  return number === undefined ? stem : `${brand}-${number}`.toUpperCase();
}

/** Bytes that one write may carry. */
export const MAX_WRITE_SIZE = 185;

export const stringToByte = (text: string): number[] => [...new TextEncoder().encode(text)];
export const byteToString = (bytes: number[]): string => new TextDecoder().decode(Uint8Array.from(bytes));

const READ_ERROR = "ble read error";
const NOT_HERE = "not here";

/** What a failed read gives in place of the setting's text. */
export const bleReadErrorText = `${READ_ERROR} :`;
export const notHereText = NOT_HERE;

/** Whether a read gave the setting's own text, and there is one. */
export const isReadable = (text: string | undefined): text is string =>
  Boolean(text) && text !== NOT_HERE && !text?.includes(READ_ERROR);

/** What the board has answered. Rejects where it wasn't heard: its silence is no answer. */
export async function heard(reading: Promise<string>): Promise<string> {
  const text = await reading;
  if (text.includes(READ_ERROR)) throw new Error(text);
  return text;
}

/** Drivers name a characteristic in full or in short, in either case; the tables do so by four digits. */
export function shortCode(uuid: string): string {
  const onBaseUUID = /^0000([0-9a-f]{4})-0000-1000-8000-00805f9b34fb$/.exec(uuid.toLowerCase());
  return onBaseUUID?.[1] ?? uuid.toLowerCase();
}
