import { ScreenContainer } from "@/ui";

export function ReinitPasswordScreen() {
  return <ScreenContainer headerTitle="Kyvo" />;
}
