import { randomUUID } from "node:crypto";
import type { Home } from "../world/home";

/** Returns the address of a capture as the cloud gives it this time: it may lead there only for a while. */
export function signed({ clock, tidiness }: Home, address: string): string {
  if (!tidiness.addressLife || !address.startsWith("/captures/")) return address;
  return `${address}?until=${clock.now() + tidiness.addressLife}&key=${randomUUID()}`;
}

export const hasExpired = (query: URLSearchParams, now: number) => now > Number(query.get("until") ?? now);
