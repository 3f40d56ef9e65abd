import { View } from "react-native";
import { AppIcon } from "@/icons";
import { useAppSelector } from "@/store/hooks";
import { colors } from "@/theme";
import { useBadgeStyle } from "./useBadgeStyle";

const GREEN = "#228B22";

/** Shows that the devices are being loaded. */
export function ReloadDetector() {
  const isLoading = useAppSelector((state) => state.objects.reload);
  const badgeStyle = useBadgeStyle();
  if (!isLoading) return null;
  return (
    <View
      style={[badgeStyle, { right: 15, backgroundColor: GREEN }]}
      pointerEvents="none"
      testID="reload-badge"
    >
      <AppIcon name="MdRefresh" size={20} color={colors.white} />
    </View>
  );
}
