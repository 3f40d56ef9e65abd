/** `fetch` without the phone's or browser's cache. */
export type FreshFetch = (address: string, options: RequestInit) => Promise<Response>;
