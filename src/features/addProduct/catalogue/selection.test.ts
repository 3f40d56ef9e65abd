/*
 * Checks where the catalogue leads, from a row to a category or product and from a product to its
 * wizard's route. It runs on the real catalogue and route table, so a change to either can make
 * these tests fail.
 */
import { addProductRoutes } from "@/app/tables/wizards";
import { devCategories, devProducts, type ProductCategory, products } from "@/config/catalogue/categories";
import { routeEntries } from "@/shell/navigation/routes";
import { buildAddProductsList } from "./buildAddProductsList";
import { choiceOfRow, routeOfProduct } from "./selection";

/**
 * The same order as on the first page for testers, on which the choice between categories of the
 * same name depends.
 */
const catalogue = [...products, ...devProducts];
const routeNames = routeEntries(addProductRoutes).map(([name]) => name);

/** What the rows of the catalogue's first page lead to, in order. */
const choicesAmong = (categories: readonly ProductCategory[]) =>
  buildAddProductsList(categories, ((key: string) => key) as never).map((row) =>
    choiceOfRow(row, categories),
  );

test("a category with one product leads to that product, one with several to their list", () => {
  const ownChoice = (category: ProductCategory) =>
    category.devices.length > 1 ? category : category.devices[0];
  expect(choicesAmong(products)).toEqual(products.map(ownChoice));
  // Testers see two categories of door phones, and both lead to the longer list.
  const { zeph } = devCategories;
  // Whichever of the two rows is pressed, choiceOfRow finds zeph, because it comes last in the
  // catalogue.
  const testersChoice = (category: ProductCategory) =>
    category.name === zeph.name ? zeph : ownChoice(category);
  expect(choicesAmong(catalogue)).toEqual(catalogue.map(testersChoice));
});

test("each product except GLIMMERDOR has a wizard", () => {
  const ids = new Set(catalogue.flatMap(({ devices }) => devices));
  // The route must be registered and must not be the generic fallback.
  const hasWizard = (id: string) => {
    const route = routeOfProduct(id, routeNames);
    return routeNames.includes(route) && route !== "AddProductInfos";
  };
  expect([...ids].filter((id) => !hasWizard(id))).toEqual(["GLIMMERDOR"]);
});

// The last case guards the lookup against names that plain objects inherit: "constructor" must not
// count as a known product.
test.each([
  ["QR-BASIC", "AddQrBasic"],
  ["DOORKEEPER", "AddDoorKeeper"],
  ["EZSP-BOILER", "AddBoilerEZSP"],
  ["constructor", "AddProductInfos"],
])("the product %s is added on the page %s", (productId, route) => {
  expect(routeOfProduct(productId, routeNames)).toBe(route);
});
