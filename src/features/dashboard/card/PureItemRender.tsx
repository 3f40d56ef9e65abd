import { useNavigation, useRoute } from "@react-navigation/native";
import { memo } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { type ObjectView, useObject } from "@/device/useObject";
import { pictograms } from "@/icons";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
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

function CardName({ children }: { children?: string }) {
  const { theme } = useTheme();
  return (
    <Text
      style={[styles.name, { color: theme["card--color--text"] }]}
      numberOfLines={1}
      role="heading"
      aria-level={2}
    >
      {children}
    </Text>
  );
}

function CardHeader({ itemId, uObject }: { itemId: RecordId; uObject: ObjectView }) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const { name: listRoute } = useRoute();
  const { name, extraConfig } = uObject;

  const openSettings = () => navigation.navigate("ProductSettings", settingsParams(itemId, uObject));
  const openDetails = () => navigation.navigate(...detailsRoute(itemId, uObject, listRoute));
  return (
    <View style={styles.header}>
      <CardName>{name}</CardName>
      {extraConfig?.showConfig && (
        <HeaderButton
          svgr={<pictograms.settings />}
          callback={openSettings}
          accessibilityLabel={`${name}: ${t("SCREEN_TITLE_SETTINGS")}`}
        />
      )}
      {!extraConfig?.noLevel2 && (
        <HeaderButton
          svgr={<pictograms.rightArrow />}
          callback={openDetails}
          accessibilityLabel={`${name}: ${t("DETAILS")}`}
        />
      )}
    </View>
  );
}

/** Replaces a card that can't be drawn. */
function NameOnly({ itemId }: { itemId: RecordId }) {
  const { t } = useTranslation();
  const name = useAppSelector((state) => getObjectById(state, itemId)?.name);
  return (
    <View>
      <View style={styles.header}>
        <CardName>{name}</CardName>
      </View>
      <View style={styles.notice}>
        <P centered>{t("UNEXPECTED_ERROR_OCCURED")}</P>
      </View>
    </View>
  );
}

function DeviceCard({ itemId }: { itemId: RecordId }) {
  const uObject = useObject(itemId);
  const { objectDatas, extraConfig } = uObject;
  if (!objectDatas || objectDatas.flags?.hidden || objectDatas.flags?.cancelled) return null;
  return (
    <>
      {extraConfig?.noHeader ? <VSeparator /> : <CardHeader itemId={itemId} uObject={uObject} />}
      <CardBody itemId={itemId} uObject={uObject} />
    </>
  );
}

/** The card of one device. It follows its own record, so a list never has to draw it again. */
export const PureItemRender = memo(function PureItemRender({ itemId }: { itemId: RecordId }) {
  return (
    <ErrorBoundary fallback={<NameOnly itemId={itemId} />}>
      <DeviceCard itemId={itemId} />
    </ErrorBoundary>
  );
});

const styles = StyleSheet.create({
  header: { height: 40, flexDirection: "row", alignItems: "center", gap: space.l, paddingHorizontal: 18 },
  notice: {
    margin: 10,
    marginTop: 0,
    minHeight: 126,
    borderRadius: 16,
    justifyContent: "center",
    backgroundColor: colors.greyFaint,
  },
  name: { flex: 1, fontSize: fontSizes.title, lineHeight: 32, fontWeight: "bold" },
});
