import { useNavigation, useRoute } from "@react-navigation/native";
import { memo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { type ObjectView, useObject } from "@/device/useObject";
import { pictograms } from "@/icons";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { Text, useTheme } from "@/theme";
import { ErrorBoundary, HeaderButton, P, VSeparator } from "@/ui";
import { CardBody } from "./CardBody";

function detailsRoute(itemId: RecordId, { objectDatas }: ObjectView, listRoute: string) {
  if (listRoute.includes("family")) return ["familyDetails", { itemId, inFamily: true }] as const;
  return [
    "ProductDetails",
    { itemId, typeName: objectDatas?.typeName, appName: objectDatas?.appName },
  ] as const;
}

function settingsParams(itemId: RecordId, { objectDatas }: ObjectView) {
  const board = objectDatas?.unConnectedBleDevice && {
    unConnectedBleDevice: true,
    bluetoothMac: objectDatas.bluetoothMac,
  };
  return { typeName: objectDatas?.typeName, itemId, ...board };
}

function CardHeader({ itemId, uObject }: { itemId: RecordId; uObject: ObjectView }) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const { name: listRoute } = useRoute();
  const { theme } = useTheme();
  const { name, extraConfig } = uObject;

  const openSettings = () => navigation.navigate("ProductSettings", settingsParams(itemId, uObject));
  const openDetails = () => navigation.navigate(...detailsRoute(itemId, uObject, listRoute));
  return (
    <View style={styles.header}>
      <Text
        style={[styles.name, { color: theme["card--color--text"] }]}
        numberOfLines={1}
        role="heading"
        aria-level={2}
      >
        {name}
      </Text>
      {extraConfig?.showConfig && (
        <HeaderButton
          svgr={<pictograms.settings />}
          iconSize={24}
          callback={openSettings}
          accessibilityLabel={`${name}: ${t("SCREEN_TITLE_SETTINGS")}`}
        />
      )}
      {!extraConfig?.noLevel2 && (
        <HeaderButton
          svgr={<pictograms.rightArrow />}
          iconSize={24}
          callback={openDetails}
          accessibilityLabel={`${name}: ${t("DETAILS")}`}
        />
      )}
    </View>
  );
}

/** The card of one device. It follows its own record, so a list never has to draw it again. */
export const PureItemRender = memo(function PureItemRender({ itemId }: { itemId: RecordId }) {
  const { t } = useTranslation();
  const uObject = useObject(itemId);
  const { objectDatas, extraConfig } = uObject;
  if (!objectDatas || objectDatas.flags?.hidden || objectDatas.flags?.cancelled) return null;
  return (
    <View>
      {extraConfig?.noHeader ? <VSeparator /> : <CardHeader itemId={itemId} uObject={uObject} />}
      <ErrorBoundary fallback={<P centered>{t("UNEXPECTED_ERROR_OCCURED")}</P>}>
        <CardBody itemId={itemId} uObject={uObject} />
      </ErrorBoundary>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { height: 40, flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 18 },
  name: { flex: 1, fontSize: 20, lineHeight: 32, fontWeight: "bold" },
});
