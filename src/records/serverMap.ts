/**
 * Maps whose keys come from the cloud inherit nothing: a device called "constructor" is then a name like any other, and
 * a name that isn't there is `undefined`.
 */
export const emptyMap = <T>(): Record<string, T> => Object.create(null);

export const overlay = <T>(map: Record<string, T> | undefined, changes: Record<string, T> | undefined) =>
  Object.assign(emptyMap<T>(), map, changes);
