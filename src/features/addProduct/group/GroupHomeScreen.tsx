import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { HeaderWithBack } from "@/ui";

export function GroupHomeScreen() {
  const { t } = useTranslation();
  return (
    <SafeAreaView style={styles.page}>
      <HeaderWithBack title={t("NEW_GROUP")} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
});
