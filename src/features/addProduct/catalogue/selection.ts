import type { ProductCategory } from "@/config/catalogue/categories";
import type { AddProductListEntry } from "./buildAddProductsList";

/** Wizards whose route doesn't follow from the product's id. */
const destinations = new Map(
  Object.entries({
    WEATHER: "AddWeather",
    THERMOSTAT: "AddThermostat",
    DOORKEEPER: "AddDoorKeeper",
    "QR-BASIC": "AddQrBasic",
    "EZSP-WIREPILOT": "AddWirepilotEZSP",
    "EZSP-BOILER": "AddBoilerEZSP",
    ORBELLE: "AddORBELLE",
  }),
);

/** The route of a product's wizard; products without one of their own share the generic steps. */
export function routeOfProduct(productId: string, routeNames: readonly string[]): string {
  const ownRoute = `Add${productId}`;
  if (routeNames.includes(ownRoute)) return ownRoute;
  return destinations.get(productId) ?? "AddProductInfos";
}

/** What a row stands for: a category with several products, or the id of one. The last category of a name counts. */
export function choiceOfRow(
  { productId, realCat }: Pick<AddProductListEntry, "productId" | "realCat">,
  candidates: readonly ProductCategory[],
): ProductCategory | string {
  const category = candidates.findLast(({ name }) => name === productId || name === realCat);
  const [onlyProduct = productId, ...others] = category?.devices ?? [];
  return category && others.length ? category : onlyProduct;
}
