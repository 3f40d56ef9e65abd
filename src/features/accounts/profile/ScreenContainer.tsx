import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import type { Navigation } from "@/shell/navigation/routes";
import { ScreenContainer as LightScreen } from "@/ui";

interface ScreenContainerProps {
  headerTitle: string;
  children: ReactNode;
}

/** The frame of the account's pages. The menu opens each of them alone, so its way back leads home. */
export function ScreenContainer({ headerTitle, children }: ScreenContainerProps) {
  const { navigate } = useNavigation<Navigation>();
  return (
    <LightScreen lightStyle headerTitle={headerTitle} headerBack={() => navigate("Accueil")}>
      {children}
    </LightScreen>
  );
}
