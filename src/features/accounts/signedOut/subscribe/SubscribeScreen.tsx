import { ScreenContainer } from "@/ui";

export function SubscribeScreen() {
  return <ScreenContainer headerTitle="Kyvo" />;
}
