import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from "@react-navigation/native";
import { memo } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { type ObjectView, useObject } from "@/app/hooks/useObject";
import type { RecordId } from "@/cloud/types";
import { pictograms } from "@/icons";
import { type ExtraButton, HeaderWithBack, VSeparator } from "@/ui";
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
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { name: listRoute } = useRoute();
  const { name, extraConfig } = uObject;

  const buttons: ExtraButton[] = [];
  if (extraConfig?.showConfig) {
    buttons.push({
      svgr: <pictograms.settings />,
      action: () => navigation.navigate("ProductSettings", settingsParams(itemId, uObject)),
      accessibilityLabel: `${name}: ${t("SCREEN_TITLE_SETTINGS")}`,
    });
  }
  if (!extraConfig?.noLevel2) {
    buttons.push({
      svgr: <pictograms.rightArrow />,
      action: () => navigation.navigate(...detailsRoute(itemId, uObject, listRoute)),
      accessibilityLabel: `${name}: ${t("DETAILS")}`,
    });
  }
  return <HeaderWithBack title={name} noBack noShadow extraButtons={buttons} />;
}

/** The card of one device. It follows its own record, so a list never has to draw it again. */
export const PureItemRender = memo(function PureItemRender({ itemId }: { itemId: RecordId }) {
  const uObject = useObject(itemId);
  const { objectDatas, extraConfig } = uObject;
  if (!objectDatas || objectDatas.flags?.hidden || objectDatas.flags?.cancelled) return null;
  return (
    <View>
      {extraConfig?.noHeader ? <VSeparator /> : <CardHeader itemId={itemId} uObject={uObject} />}
      <CardBody itemId={itemId} uObject={uObject} />
    </View>
  );
});
