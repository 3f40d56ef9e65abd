import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import type { Navigation } from "@/shell/navigation/routes";
import { ScreenContainer as LightScreen } from "@/ui";

interface ScreenContainerProps {
  headerTitle: string;
  children: ReactNode;
}

/** The frame of account pages that the menu opens. No page lies below them, so going back leads to the dashboard. */
export function ScreenContainer({ headerTitle, children }: ScreenContainerProps) {
  const { navigate } = useNavigation<Navigation>();
  return (
    <LightScreen lightStyle headerTitle={headerTitle} headerBack={() => navigate("Accueil")}>
      {children}
    </LightScreen>
  );
}
