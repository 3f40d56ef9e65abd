import type { Parameters } from "./types";

/** A record's parameters by name, whichever way the cloud sent them. Of two with the same name, the later counts. */
export function parametersArrayToObject(parameters: Parameters | null = []): Record<string, unknown> {
  if (!Array.isArray(parameters)) return parameters ?? {};
  return Object.fromEntries(parameters.map(({ name, value }) => [name, value]));
}
