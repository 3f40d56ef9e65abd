import { NavigationService } from "./NavigationService";
import type { Routes } from "./routes";

/**
 * Opens a page of a device from outside the screens. The user may be anywhere in the app, so the whole path is named,
 * and the menu closes. An open dialog needn't be closed: it is only shown with its own page.
 */
export function openProductDetails(params: Routes["ProductDetails"]) {
  NavigationService.comeBackFrom("ProductDetails");
  NavigationService.navigate("App", {
    screen: "Home",
    params: { screen: "Accueil", params: { screen: "ProductDetails", params, initial: false } },
  });
  NavigationService.closeMenu();
}
