/**
 * Returns the entry of the first of these keys that a table has. Keys come from the cloud and from devices, so only the
 * table's own keys count: "constructor" is no device type.
 */
export function findEntry<Entry>(
  table: Readonly<Record<string, Entry>>,
  ...keys: readonly (string | undefined)[]
): Entry | undefined {
  const key = keys.find((name) => name !== undefined && Object.hasOwn(table, name));
  return key === undefined ? undefined : table[key];
}
