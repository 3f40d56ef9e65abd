/** Icon name (a file name without its extension) to one complete SVG document. */
export type IconTable = Readonly<Record<string, string>>;

/** Drawn for a name that no table has. */
export const emptyIcon =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" preserveAspectRatio="xMinYMin slice"></svg>';

/**
 * A table whose documents are written when they are first asked for.
 * It has no prototype: names come from device records, and "constructor" is not an icon.
 */
export function iconTable(...sources: Array<IconTable | Record<string, () => string>>): IconTable {
  const table: Record<string, string> = Object.create(null);
  for (const source of sources) {
    for (const [name, property] of Object.entries(Object.getOwnPropertyDescriptors(source))) {
      Object.defineProperty(
        table,
        name,
        typeof property.value === "function" ? writtenOnce(property.value) : property,
      );
    }
  }
  return table;
}

function writtenOnce(write: () => string): PropertyDescriptor {
  let document: string | undefined;
  return {
    enumerable: true,
    configurable: true,
    get() {
      document ??= write();
      return document;
    },
  };
}
