/**
 * The phone's secure store takes only letters, digits, ".", "-" and "_" in a key, but an entry may be named by the
 * cloud's address. Every other character, and "_" itself, becomes its code between underscores.
 */
export function entryKey(name: string): string {
  return name.replace(/[^A-Za-z0-9.-]/gu, (character) => `_${character.codePointAt(0)?.toString(16)}_`);
}
