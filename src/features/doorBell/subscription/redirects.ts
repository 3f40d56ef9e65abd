/** Addresses that end a visit of the payment pages, and where each leads: a route, or one screen back. */
export type Redirects = Readonly<Record<string, "Accueil" | "Back">>;

/** Only the whole address counts. */
export const checkErrorException = (address: string, redirects: Redirects) =>
  Object.hasOwn(redirects, address) ? redirects[address] : undefined;
