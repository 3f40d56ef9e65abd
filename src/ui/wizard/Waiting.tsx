import { ActivityIndicator } from "react-native";
import { useTheme } from "@/theme";

/** Something is under way that the user has to wait for. */
export function Waiting() {
  const { theme } = useTheme();
  return <ActivityIndicator size="large" color={theme.primary_1_medium} />;
}
