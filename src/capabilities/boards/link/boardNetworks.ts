import { pause } from "@/timing";
import type { BoardLink } from "./BoardLink";
import { bleReadErrorText } from "./boardText";
import type { WifiNetwork } from "./boardTypes";

/** The time a board takes to listen for networks. */
const SCAN_TIME = 4000;

/** Has the board itself listen: it may receive other networks than the phone. */
export async function getNetworks({
  read,
  write,
}: Pick<BoardLink, "read" | "write">): Promise<WifiNetwork[]> {
  await write("WIFI_SCAN", 1);
  await pause(SCAN_TIME);
  const text = await read("WIFI_NETWORKS");
  if (text.startsWith(bleReadErrorText)) throw new Error("The board doesn't answer.");
  // Some boards cut their list off, or join the networks by something else than commas.
  const networks = text.match(/\{.*?\}/g) ?? [];
  try {
    return JSON.parse(`[${networks.join(",")}]`);
  } catch {
    // An answer that makes no sense shows no network either.
    return [];
  }
}

/** With an empty name, a board leaves its network. */
export async function disableWifi({ write }: Pick<BoardLink, "write">) {
  await write("WIFI_ssid", "");
  return write("WIFI_CONNECT", 1, true);
}
