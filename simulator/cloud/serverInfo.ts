import { relaysAt } from "../doorPeer/relays";
import type { Call, Route } from "../http/call";
import { OBJECT_SERVICE } from "./resource";

const apps = [
  { id: 1, name: "Régulation_de_température", version: "2.3.0" },
  { id: 2, name: "Thermostat", version: "1.4.2" },
];

function payments({ origin }: Call) {
  const page = (name: string) => `${origin}/payments/${name}`;
  return {
    resource: {
      portalSession: { uri: page("portal"), returnRedirectUrl: page("portal/return") },
      checkoutSession: {
        uri: page("checkout"),
        cancelRedirectUrl: page("checkout/cancel"),
        successRedirectUrl: page("checkout/success"),
      },
    },
  };
}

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
  { method: "GET", path: "my/payments", handle: payments },
];
