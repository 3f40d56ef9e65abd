import { ScreenContainer } from "@/ui";

export function LoginScreen() {
  return <ScreenContainer headerTitle="Kyvo" />;
}
