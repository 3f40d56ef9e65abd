import { AppConfig } from "@/config/AppConfig";
import { NavigationService } from "./NavigationService";

/** Opens a page of a device from outside the screens. The user may be anywhere in the app, so the whole way is named. */
export function openProductDetails(params: object) {
  const details = { screen: "ProductDetails", params, initial: false };
  const home = { screen: "Accueil", params: details };
  NavigationService.navigate("App", { screen: AppConfig.appRoutesNames.HOME, params: home });
}
