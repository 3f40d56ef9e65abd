import { useNavigation } from "@react-navigation/native";
import type { Navigation } from "@/shell/navigation/routes";
import { type AccountHeaderProps, AccountHeader as InnerAccountHeader } from "../page/AccountHeader";

interface HomeAccountHeaderProps extends Omit<AccountHeaderProps, "color"> {
  textColor?: string;
}

/** The account header of pages that the menu opens: without `goBack` it leads to the dashboard. */
export function AccountHeader({ textColor, goBack, ...header }: HomeAccountHeaderProps) {
  const { navigate } = useNavigation<Navigation>();
  return (
    <InnerAccountHeader
      {...header}
      color={textColor}
      goBack={goBack ?? { action: () => navigate("Accueil") }}
    />
  );
}
