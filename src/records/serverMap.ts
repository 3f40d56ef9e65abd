/**
 * Maps whose keys come from the server inherit nothing: a device called "constructor" is then a name
 * like any other, and a name that isn't there gives nothing.
 */
export const emptyMap = <T>(): Record<string, T> => Object.create(null);

export const overlay = <T>(map: Record<string, T> | undefined, changes: Record<string, T> | undefined) =>
  Object.assign(emptyMap<T>(), map, changes);
