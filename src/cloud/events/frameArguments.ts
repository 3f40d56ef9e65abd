/** An argument that is no Base64, or whose bytes are no text. */
export class UnreadableArgument extends Error {}

export function decodeBase64(encoded: string): string {
  try {
    return atob(encoded);
  } catch {
    throw new UnreadableArgument(encoded);
  }
}

/** Reads the characters of a decoded text as the bytes of UTF-8. */
function readUtf8(bytes: string): string {
  if (/^[\0-\x7f]*$/.test(bytes)) return bytes;
  try {
    return decodeURIComponent(
      bytes.replace(/[\s\S]/g, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, "0")}`),
    );
  } catch {
    throw new UnreadableArgument(bytes);
  }
}

export const encodeArgument = (argument: string) => `@${btoa(argument)}`;

/** Arguments are Base64 behind an "@", or plain text that may stand in quotes. */
export function decodeArgument(token: string): string {
  return token.startsWith("@") ? readUtf8(decodeBase64(token.slice(1))) : token.replace(/^"+|"+$/g, "");
}
