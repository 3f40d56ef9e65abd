import { openDialog } from "@/ui/modal/openDialog";
import { NavigationService } from "./NavigationService";
import type { Routes } from "./routes";

/**
 * Opens a page of a device from outside the screens. The user may be anywhere in the app: the whole way is named, and
 * neither a dialog nor the menu stays in front of the page.
 */
export function openProductDetails(params: Routes["ProductDetails"]) {
  openDialog.cancel();
  NavigationService.comeBackFrom("ProductDetails");
  NavigationService.navigate("App", {
    screen: "Home",
    params: { screen: "Accueil", params: { screen: "ProductDetails", params, initial: false } },
  });
  NavigationService.closeMenu();
}
