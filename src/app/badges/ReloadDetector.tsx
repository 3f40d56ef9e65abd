import { View } from "react-native";
import { AppIcon } from "@/icons";
import { useAppSelector } from "@/store/hooks";
import { badgeStyle } from "./badgeStyle";

/** Shows that the devices are being loaded. */
export function ReloadDetector() {
  const isLoading = useAppSelector((state) => state.objects.reload);
  if (!isLoading) return null;
  return (
    <View
      style={[badgeStyle, { right: 15, backgroundColor: "#228B22" }]}
      pointerEvents="none"
      testID="reload-badge"
    >
      <AppIcon name="MdRefresh" size={20} color="white" />
    </View>
  );
}
