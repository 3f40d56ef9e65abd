import type { ProductCategory } from "@/config/catalogue/categories";
import type { ChosenProduct } from "@/device/routes";
import type { RouteName, RouteTaking } from "@/shell/navigation/routes";
import type { AddProductListEntry } from "./buildAddProductsList";

export type WizardRoute = RouteTaking<ChosenProduct>;

/** Wizards whose route doesn't follow from the product's id. */
const destinations = new Map(
  Object.entries<WizardRoute>({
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
export function routeOfProduct(productId: string, routeNames: readonly RouteName[]): WizardRoute {
  const ownRoute = `Add${productId}` as WizardRoute;
  if (routeNames.includes(ownRoute)) return ownRoute;
  return destinations.get(productId) ?? "AddProductInfos";
}

/**
 * Returns the row's category or, if that has only one product, the product's id. If two categories share a name, the
 * last one counts.
 */
export function choiceOfRow(
  { productId, realCat }: Pick<AddProductListEntry, "productId" | "realCat">,
  candidates: readonly ProductCategory[],
): ProductCategory | string {
  const category = candidates.findLast(({ name }) => name === productId || name === realCat);
  const [onlyProduct = productId, ...others] = category?.devices ?? [];
  return category && others.length ? category : onlyProduct;
}
