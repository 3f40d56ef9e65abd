import type { FreshFetch } from "./types";

// Uses a header, because with the option `cache` phones add the time to the address, and the cloud takes it for a
// field.
export const freshFetch: FreshFetch = (address, options) =>
  fetch(address, { ...options, headers: { ...options.headers, "Cache-Control": "no-store" } });
