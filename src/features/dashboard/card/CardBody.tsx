import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useAppGlobal } from "@/app/contexts/AppContext";
import type { ObjectView } from "@/app/hooks/useObject";
import type { RecordId } from "@/cloud/types";
import { getBgColor } from "@/config/catalogue/getBgColor";
import { useTheme } from "@/theme";
import { getTypeNameMapped } from "../registry/displayType";
import { TypeDynamic } from "../registry/TypeDynamic";
import { DisconnectedLayer } from "./DisconnectedLayer";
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
