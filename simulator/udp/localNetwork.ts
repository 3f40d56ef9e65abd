import type { WebSocket } from "ws";
import { DEMO_LOGIN, type World } from "../world/world";
import { announcementsOf } from "./announcements";

export const ANNOUNCEMENT_PORT = 10300;
const PAUSE = 2000;

/** Lets a phone hear, until it hangs up, what the demo home's devices send to the local network again and again. */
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
