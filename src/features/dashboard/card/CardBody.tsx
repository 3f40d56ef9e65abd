import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { getTypeNameMapped } from "@/device/displayType";
import { DisconnectedLayer } from "@/device/page/DisconnectedLayer";
import type { ObjectView } from "@/device/useObject";
import type { RecordId } from "@/records/types";
import { useAppGlobal } from "@/shell/AppContext";
import { useTheme } from "@/theme";
import { getBgColor } from "@/theme/getBgColor";
import { TypeDynamic } from "./TypeDynamic";
import { useIsCloudReachable } from "./useIsCloudReachable";

interface CardBodyProps {
  itemId: RecordId;
  uObject: ObjectView;
}

/** A device's widget on its tile, veiled while the device or the cloud cannot be reached. */
export function CardBody({ itemId, uObject }: CardBodyProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { getObjectMapped } = useAppGlobal();
  const isCloudReachable = useIsCloudReachable();

  const backgroundColor = getBgColor({ theme, typeName: getTypeNameMapped(uObject, getObjectMapped) });
  const device = { itemId, uObject };
  const typeName = uObject.objectDatas?.typeName;
  return (
    <View style={[styles.tile, { backgroundColor }]}>
      <TypeDynamic type={typeName} {...device} />
      {!isCloudReachable && <DisconnectedLayer text={t("NETWORK_IS_DECONNECTED")} />}
      {isCloudReachable && uObject.connected === false && (
        <TypeDynamic type={`${typeName}_disconnected`} disconnected {...device} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { margin: 10, marginTop: 0, minHeight: 126, borderRadius: 16, overflow: "hidden" },
});
