import type { FreshFetch } from "./types";

// Browsers else keep a call waiting for an earlier one to the same address, which may never be answered.
export const freshFetch: FreshFetch = (address, options) => fetch(address, { ...options, cache: "no-store" });
