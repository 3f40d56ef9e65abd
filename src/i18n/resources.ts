import type { Registration, TextTable } from "./types";

type Resources = Record<string, Record<string, TextTable>>;

/** Lays the registrations over one another, later texts over earlier ones: language, namespace, table. */
export function mergeRegistrations(registrations: readonly Registration[]): Resources {
  const resources: Resources = {};
  for (const { namespace, texts } of registrations) {
    for (const [language, table] of Object.entries(texts)) {
      const earlier = resources[language];
      resources[language] = { ...earlier, [namespace]: { ...earlier?.[namespace], ...table } };
    }
  }
  return resources;
}
