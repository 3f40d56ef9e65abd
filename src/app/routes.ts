import type { RouteName, Within } from "@/shell/navigation/routes";

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The page of a gate motor's settings. Nothing in the app opens it. */
      AA: undefined;
      AuthLoading: { redo?: boolean } | undefined;
      Auth: Within<"Access" | "Login">;
      App: Within<"Home">;
      Gallery: undefined;
      Examples: undefined;
      MonEcran: undefined;
      MonEcranCircle: undefined;
      PlainList: undefined;

      /** The menu's pages. */
      Home: Within<"Accueil" | "Profil">;
      Account: undefined;
      AddProduct: Within<"AddGenericProduct">;
      GroupHomeScreen: undefined;
      Settings: undefined;
      LogoutGateway: undefined;
      familyLightProducts: undefined;
      familyPlugProducts: undefined;
      familyHeaterProducts: undefined;
      familyShutterProducts: undefined;
      familyGateProducts: undefined;

      /** The home's tabs. */
      Accueil: Within<"productsScreen" | "ProductDetails">;
      About: undefined;
      Profil: { state: { routes: { name: RouteName }[] } } | undefined;
    }
  }
}
