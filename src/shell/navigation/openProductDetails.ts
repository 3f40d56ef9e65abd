import { AppConfig } from "@/config/AppConfig";
import { openDialog } from "@/ui/modal/openDialog";
import { NavigationService } from "./NavigationService";

/**
 * Opens a page of a device from outside the screens. The user may be anywhere in the app: the whole way is named, and
 * neither a dialog nor the menu stays in front of the page.
 */
export function openProductDetails(params: object) {
  const details = { screen: "ProductDetails", params, initial: false };
  const home = { screen: "Accueil", params: details };
  openDialog.cancel();
  NavigationService.navigate("App", { screen: AppConfig.appRoutesNames.HOME, params: home });
  NavigationService.closeMenu();
}
