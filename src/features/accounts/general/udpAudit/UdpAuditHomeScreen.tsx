import { useNavigation } from "@react-navigation/native";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { Navigation } from "@/shell/navigation/routes";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { AccessButton } from "@/ui";
import { AccountPage } from "../../page/AccountPage";
import { useUdpAudit } from "./useUdpAudit";

/** For testers: which devices sit on the phone's network. */
export function UdpAuditHomeScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useNavigation<Navigation>();
  const { devices, start } = useUdpAudit();
  const color = theme.onBody;
  return (
    <AccountPage title="Audit UDP" goBack={() => navigate("SettingsHome")}>
      <Text style={[styles.text, { color }]}>
        audit UDP juste pour vérification des objets sur le même réseau pour tests
      </Text>
      <AccessButton title={t("START")} specialColor={color} onPress={start} />
      <View style={styles.list}>
        {devices.map(({ ip, type, numericType, firmware }) => (
          <Text key={ip} style={{ color }}>{`- [${ip}] : ${type} (${numericType})  - ${firmware}`}</Text>
        ))}
      </View>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  text: { paddingVertical: space.l, fontSize: fontSizes.text, lineHeight: 22 },
  list: { paddingVertical: space.l, gap: space.s },
});
