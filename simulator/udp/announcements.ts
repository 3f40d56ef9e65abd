import type { Datagram } from "../protocol/udp";
import type { Home } from "../world/home";

interface Identity {
  type: string;
  subtype: number;
  firmware: string;
}

/** What devices in the home's network announce about themselves. All other devices talk to a gateway by radio. */
const identities: Record<string, Identity> = {
  Gateway: { type: "kavela-gateway", subtype: 1, firmware: "3.8.2" },
  Borvane: { type: "borvane", subtype: 12, firmware: "1.4.0" },
  Orbelle_482350: { type: "orbelle", subtype: 14, firmware: "2.1.7" },
  KavelaVDP: { type: "door-phone", subtype: 21, firmware: "5.0.3" },
};

/** One announcement of each device that has power and a place in the home's network. */
export function announcementsOf(home: Home): Datagram[] {
  return [...home.records.values()].flatMap(({ id, typeName, connected }) => {
    const identity = identities[typeName];
    if (!identity || !connected) return [];
    return { address: `192.168.1.${(id % 250) + 2}`, text: JSON.stringify(identity) };
  });
}
