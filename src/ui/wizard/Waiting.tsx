import { useTranslation } from "react-i18next";
import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { useTheme } from "@/theme";

/** Shows that the user has to wait. */
export function Waiting(props: Pick<ActivityIndicatorProps, "color" | "size">) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <ActivityIndicator
      size="large"
      color={theme.primary_1_medium}
      accessibilityLabel={t("PLEASE_WAIT")}
      {...props}
    />
  );
}
