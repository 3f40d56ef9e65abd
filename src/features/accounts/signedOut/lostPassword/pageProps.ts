import type { Navigation, RouteOf } from "@/shell/navigation/routes";

export interface LostPasswordPageProps {
  navigation: Navigation;
  route: RouteOf<
    "LostPassword" | "LostPasswordEmailForm" | "LostPasswordEmailSent" | "LostPasswordRecoverForm"
  >;
}
