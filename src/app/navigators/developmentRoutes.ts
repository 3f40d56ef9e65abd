import type { ComponentType } from "react";
import { lazy } from "../tables/lazy";

interface DevelopmentRoute {
  name: "Gallery" | "PlainList";
  component: ComponentType;
}

/** Pages for the people who build the app. No menu opens them, and a release has none. */
export const developmentRoutes: DevelopmentRoute[] =
  process.env.EXPO_PUBLIC_GALLERY === "1"
    ? [
        { name: "Gallery", component: lazy("GalleryScreen") },
        { name: "PlainList", component: lazy("PlainListScreen") },
      ]
    : [];

/** The page that the browser's address asks for, as in "/app/#Gallery". */
export const requestedRoute = developmentRoutes.find(
  ({ name }) => globalThis.location?.hash === `#${name}`,
)?.name;
