import type { ComponentType } from "react";

interface DevelopmentRoute {
  name: string;
  component: ComponentType;
}

/** Pages for the people who build the app. No menu opens them, and a release has none. */
export const developmentRoutes: DevelopmentRoute[] =
  process.env.EXPO_PUBLIC_GALLERY === "1"
    ? [{ name: "Gallery", component: require("@/features/gallery").GalleryScreen }]
    : [];
