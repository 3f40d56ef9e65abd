import type { FreshFetch } from "./types";

// A header, because for the option `cache` phones would add the time to the address, which the cloud takes for a field.
export const freshFetch: FreshFetch = (address, options) =>
  fetch(address, { ...options, headers: { ...options.headers, "Cache-Control": "no-store" } });
