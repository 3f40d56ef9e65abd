import { ScreenContainer } from "@/ui";

export function LostPasswordStack() {
  return <ScreenContainer headerTitle="Kyvo" />;
}
