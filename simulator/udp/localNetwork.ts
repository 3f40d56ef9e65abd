import type { WebSocket } from "ws";
import { DEMO_LOGIN, type World } from "../world/world";
import { announcementsOf } from "./announcements";

export const ANNOUNCEMENT_PORT = 10300;
const PAUSE = 2000;

/** Sends a phone the announcements of the demo home's devices, again and again until it hangs up. */
export function passOnAnnouncements(world: World, phone: WebSocket): void {
  const announce = () => {
    const home = world.findAccount(DEMO_LOGIN)?.home;
    for (const datagram of home ? announcementsOf(home) : []) phone.send(JSON.stringify(datagram));
  };
  const timer = setInterval(announce, PAUSE);
  phone.on("error", () => phone.terminate());
  phone.on("close", () => clearInterval(timer));
  announce();
}
