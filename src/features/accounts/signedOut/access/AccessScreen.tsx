import { ScreenContainer } from "@/ui";

export function AccessScreen() {
  return <ScreenContainer headerTitle="Kyvo" />;
}
