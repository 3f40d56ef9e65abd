/** Addresses that end a visit of the payment pages, and where each leads: a route, or one screen back. */
export type Redirects = Readonly<Record<string, "Accueil" | "Back">>;

/** Returns where an address leads, or `undefined` if it isn't exactly one of the `redirects`. */
export const checkErrorException = (address: string, redirects: Redirects) =>
  Object.hasOwn(redirects, address) ? redirects[address] : undefined;
