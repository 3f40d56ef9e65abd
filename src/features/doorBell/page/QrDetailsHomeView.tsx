import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { Navigation } from "@/shell/navigation/routes";
import { colors, space, useTheme } from "@/theme";
import { LastBand, MultiPurposeLine } from "@/ui";
import { QrCodeVDPWidgetView } from "../card/QrCodeVDPWidgetView";
import { MessageBlock } from "../MessageBlock";
import type { QrObject } from "../useQrObject";

/** The page of a door bell while nobody calls. */
export function QrDetailsHomeView({ bell }: { bell: QrObject }) {
  const { t } = useTranslation("qrbasic");
  const { theme } = useTheme();
  const navigation = useNavigation<Navigation>();
  const { itemId, lastMessage } = bell;
  const line = (typeName: string) => ({
    enlarge: 16,
    actionType: "navigate" as const,
    fullTouchable: true,
    bottomLineColor: theme.neutral_light,
    callback: () => navigation.navigate("ProductLevel3", { typeName, itemId }),
  });
  return (
    <LastBand style={styles.page}>
      <View style={styles.content}>
        {lastMessage && <MessageBlock {...lastMessage} />}
        <QrCodeVDPWidgetView itemId={itemId} bgColor="transparent" />
        <View>
          <MultiPurposeLine title={t("CONTACT")} {...line("QrIdentities")} />
          <MultiPurposeLine title={t("ALL_MESSAGES", { count: 1 })} {...line("QrMessages")} />
        </View>
      </View>
    </LastBand>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { padding: space.l, gap: space.l },
});
