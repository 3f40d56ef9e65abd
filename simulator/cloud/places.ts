import type { Route } from "../http/call";
import { Refusal } from "../world/refusal";

type Place = [id: string, text: string];

/** Towns for which there is a weather report, by country. */
const places: Record<string, Place[]> = {
  FR: [
    ["3031582", "Bordeaux"],
    ["2998324", "Lille"],
    ["2996944", "Lyon"],
    ["2995469", "Marseille"],
    ["2995206", "Marsannay-la-Côte"],
    ["2990969", "Nantes"],
    ["2990440", "Nice"],
    ["2988507", "Paris"],
    ["2983990", "Rennes"],
    ["2980916", "Saint-Denis"],
    ["2980291", "Saint-Étienne"],
    ["2978640", "Saint-Malo"],
    ["2977921", "Saint-Nazaire"],
    ["2973783", "Strasbourg"],
    ["2972315", "Toulouse"],
  ],
  BE: [
    ["2803138", "Antwerpen"],
    ["2800866", "Bruxelles"],
    ["2797656", "Gent"],
  ],
  CH: [
    ["2660646", "Genève"],
    ["2657896", "Zürich"],
  ],
  DE: [
    ["2950159", "Berlin"],
    ["2911298", "Hamburg"],
    ["2867714", "München"],
  ],
  ES: [
    ["3128760", "Barcelona"],
    ["3117735", "Madrid"],
  ],
  GB: [
    ["2643743", "London"],
    ["2643123", "Manchester"],
  ],
  IT: [
    ["3173435", "Milano"],
    ["3169070", "Roma"],
  ],
  NL: [
    ["2759794", "Amsterdam"],
    ["2747891", "Rotterdam"],
  ],
  PT: [
    ["2267057", "Lisboa"],
    ["2735943", "Porto"],
  ],
};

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
