import type { Service } from "../http/answerCall";
import { paymentRoutes } from "../payments/paymentRoutes";
import type { World } from "../world/world";
import { accountSetupRoutes } from "./accountSetup";
import { distantConfiguration } from "./distantConfiguration";
import { graphRoutes } from "./graphs";
import { homeDataRoutes } from "./homeData";
import { objectRoutes } from "./objects";
import { placeRoutes } from "./places";
import { preferenceRoutes } from "./preferences";
import { productInformationRoutes } from "./productInformation";
import { registrationRoutes } from "./registration";
import { OBJECT_SERVICE } from "./resource";
import { serverInfoRoutes } from "./serverInfo";
import { signInRoutes } from "./signIn";

export function cloudServices(world: World): Service[] {
  return [
    {
      prefix: OBJECT_SERVICE,
      needsSession: true,
      routes: [
        ...objectRoutes(world),
        ...homeDataRoutes(world),
        ...graphRoutes,
        ...preferenceRoutes,
        ...serverInfoRoutes,
      ],
    },
    {
      prefix: "/services/qelt/",
      routes: [...signInRoutes(world), ...registrationRoutes(world), ...accountSetupRoutes(world)],
    },
    { prefix: "/payments/", routes: paymentRoutes() },
    { prefix: "/mobile-interface/", routes: productInformationRoutes },
    {
      prefix: "/download/",
      routes: [
        { method: "GET", path: "distantConfig.json", handle: () => distantConfiguration },
        ...placeRoutes,
      ],
    },
  ];
}
