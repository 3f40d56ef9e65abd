/** `fetch`, but what an earlier call has left on this machine never answers. */
export type FreshFetch = (address: string, options: RequestInit) => Promise<Response>;
