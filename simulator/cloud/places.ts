import type { Route } from "../http/call";
import { places } from "../world/places";
import { Refusal } from "../world/refusal";

export const placeRoutes: Route[] = [
  {
    method: "GET",
    path: "weather/:file",
    handle: ({ path, params }) => {
      const country = /^weather_codes_(.+)$/.exec(params.file ?? "")?.[1] ?? "";
      const found = places[country];
      if (!found) throw new Refusal(404, "web_error_not_found", `There is no list of places at ${path}.`);
      return found.map(([id, text]) => ({ id, text }));
    },
  },
];
