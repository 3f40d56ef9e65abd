import { addProductRoutes } from "@/app/tables/wizards";
import { devProducts, products } from "@/config/catalogue/categories";
import { routeEntries } from "@/shell/navigation/routes";
import { buildAddProductsList } from "./buildAddProductsList";
import { choiceOfRow, routeOfProduct } from "./selection";

const routeNames = routeEntries(addProductRoutes).map(([name]) => name);
const rowsOf = (categories: typeof products) =>
  buildAddProductsList(categories, ((key: string) => key) as never);

/** Where the rows of a list lead, in order. */
const targetsOf = (categories: typeof products) =>
  rowsOf(categories).map((row) => {
    const choice = choiceOfRow(row, categories);
    return typeof choice === "string" ? routeOfProduct(choice, routeNames) : choice.devices;
  });

test("a category with one product leads to its wizard, one with several to their list", () => {
  expect(targetsOf(products)).toEqual(["AddQVN_MOTOR", "AddQrBasic"]);
  const doorPhones = ["QR-BASIC", "DOORKEEPER", "GLIMMERDOR"];
  expect(targetsOf([...products, ...devProducts])).toEqual([
    "AddQVN_MOTOR",
    doorPhones,
    doorPhones,
    "AddGW_THERMOSTAT",
    "AddORBELLE",
  ]);
});

test.each([
  ["DOORKEEPER", "AddDoorKeeper"],
  ["GLIMMERDOR", "AddProductInfos"],
  ["EZSP-BOILER", "AddBoilerEZSP"],
  ["constructor", "AddProductInfos"],
])("%s is added at %s", (productId, route) => {
  expect(routeOfProduct(productId, routeNames)).toBe(route);
  expect(routeNames).toContain(route);
});
