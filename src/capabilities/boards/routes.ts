import type { RouteTaking } from "@/shell/navigation/routes";
import type { NamedProduct, WifiSetupParams } from "./stepParams";

/** Steps that several wizards have, each with a screen of its own. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ConnectAndCreate: ({ next?: RouteTaking<undefined> } & Partial<NamedProduct>) | undefined;
      WifiSetUp: Partial<WifiSetupParams> | undefined;
    }
  }
}
