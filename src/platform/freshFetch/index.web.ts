import type { FreshFetch } from "./types";

// Browsers would otherwise hold a call back behind an earlier one to the same address, which may never be answered.
export const freshFetch: FreshFetch = (address, options) => fetch(address, { ...options, cache: "no-store" });
