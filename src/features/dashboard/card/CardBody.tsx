import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { findEntry } from "@/config/findEntry";
import { deviceTables } from "@/device/deviceTables";
import { getTypeNameMapped } from "@/device/displayType";
import { DisconnectedLayer } from "@/device/page/DisconnectedLayer";
import { useIsCloudReachable } from "@/device/useIsCloudReachable";
import type { ObjectView } from "@/device/useObject";
import type { RecordId } from "@/records/types";
import { useAppGlobal } from "@/shell/AppContext";
import { useTheme } from "@/theme";
import { getBgColor } from "@/theme/getBgColor";
import { Veiled } from "@/ui";
import { TypeDynamic } from "./TypeDynamic";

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
  // A kind with a disconnected layer of its own veils its card by itself.
  const isOffline = uObject.isPresent === false && !findEntry(deviceTables.cards, `${typeName}_disconnected`);
  return (
    <View style={styles.body}>
      <View style={[styles.tile, { backgroundColor }]}>
        <Veiled isVeiled={!isCloudReachable || isOffline} style={styles.widget}>
          <TypeDynamic type={typeName} {...device} />
        </Veiled>
      </View>
      {!isCloudReachable && <DisconnectedLayer text={t("NETWORK_IS_DECONNECTED")} over="card" />}
      {isCloudReachable && uObject.isPresent === false && (
        <TypeDynamic type={`${typeName}_disconnected`} disconnected {...device} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { flexGrow: 1 },
  body: { marginHorizontal: 10, borderRadius: 16, overflow: "hidden" },
  // A disconnected layer also takes the gap below the tile: its notice then hides nothing, and no card moves.
  tile: { marginBottom: 10, minHeight: 126, borderRadius: 16, overflow: "hidden" },
});
