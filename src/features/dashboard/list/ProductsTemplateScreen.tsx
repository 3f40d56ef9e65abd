import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import type { Navigation } from "@/shell/navigation/routes";
import { useUser } from "@/shell/UserContext";
import { useStopAssistance } from "@/shell/useStopAssistance";
import { useAppSelector } from "@/store/hooks";
import { colors, space, useTheme } from "@/theme";
import {
  AutomatedTestIdDisplay,
  Button,
  type ExtraButton,
  H1,
  H3,
  HeaderWithMenu,
  OverBody,
  Page,
  PageBody,
  PageFoot,
  VSeparator,
} from "@/ui";

interface ProductsTemplateScreenProps {
  productsNumber: number;
  children?: ReactNode;
}

function EmptyHome() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  return (
    <View style={styles.empty}>
      <H1 centered>{t("productRelated:NO_OBJECT_TITLE")}</H1>
      <VSeparator />
      <H3 centered>{t("productRelated:NO_OBJECT_BODY")}</H3>
      <VSeparator />
      <Button
        title={t("productRelated:NO_OBJECT_BUTTON_LABEL")}
        onPress={() => navigation.navigate("AddProduct", { screen: "AddGenericProduct" })}
      />
    </View>
  );
}

/** The frame of the dashboard: header, white page, and what a home without devices shows. */
export function ProductsTemplateScreen({ productsNumber, children }: ProductsTemplateScreenProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { userName, assInProgress } = useUser();
  const stopAssistance = useStopAssistance();
  // Until the cloud has listed the devices, the app doesn't know whether the home is empty.
  const isKnown = useAppSelector(({ objects }) => objects.isKnown);
  const navigation = useNavigation<Navigation>();
  const backgroundColor = theme.primary_2_darker;

  const buttons: ExtraButton[] = [
    {
      svgr: <pictograms.notification color={colors.white} />,
      action: () => navigation.navigate("Notifications"),
      accessibilityLabel: t("MENU_NOTIFICATIONS"),
    },
  ];
  if (assInProgress) {
    buttons.unshift({
      svgr: <pictograms.assistance color={theme.primary_1_medium} />,
      action: stopAssistance,
      accessibilityLabel: t("account:STOP_CLIENT_SERVICE_ACCESS"),
    });
  }

  return (
    <Page style={{ backgroundColor }} edges={["top"]} accessibilityLabel="Screen_DASHBOARD">
      <HeaderWithMenu
        // Without a first name, it begins with a blank.
        title={userName.trim() || t("SCREEN_TITLE_DASHBOARD")}
        noShadow
        bgColor="transparent"
        extraButtons={buttons}
      />
      <AutomatedTestIdDisplay autoTestId="Screen_DASHBOARD" />
      <View style={styles.spacer} />
      <PageBody style={styles.body}>
        <OverBody />
        {children}
        {productsNumber === 0 && isKnown && <EmptyHome />}
      </PageBody>
      <PageFoot />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { overflow: "hidden" },
  spacer: { height: 36 },
  empty: { ...StyleSheet.absoluteFill, justifyContent: "center", padding: space.xl },
});
