import { relaysAt } from "../doorPeer/relays";
import type { Route } from "../http/call";
import { paymentEndPoints } from "../payments/endPoints";
import { OBJECT_SERVICE } from "./resource";

const apps = [
  { id: 1, name: "Régulation_de_température", version: "2.3.0" },
  { id: 2, name: "Thermostat", version: "1.4.2" },
  // The newest version counts. The regulation of the default home has 2.9, which is older.
  { id: 3, name: "Régulation_de_température", version: "2.10.0" },
];

export const serverInfoRoutes: Route[] = [
  {
    method: "GET",
    path: "server/apps",
    handle: ({ origin }) => ({
      content: apps.map((resource) => ({
        uri: `${origin}${OBJECT_SERVICE}server/apps/${resource.id}`,
        resource,
      })),
    }),
  },
  {
    method: "GET",
    path: "server/turn",
    handle: ({ origin }) => ({ resource: { servers: relaysAt(origin) } }),
  },
  { method: "GET", path: "my/payments", handle: ({ origin }) => ({ resource: paymentEndPoints(origin) }) },
];
