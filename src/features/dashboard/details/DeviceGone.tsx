import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { space } from "@/theme";
import { P } from "@/ui";

/** In place of the details of a device that somebody has deleted meanwhile. */
export function DeviceGone() {
  const { t } = useTranslation();
  return (
    <View style={styles.notice}>
      <P centered>{t("motor:OBJECT_DELETED_SINCE")}</P>
    </View>
  );
}

const styles = StyleSheet.create({ notice: { padding: space.xxl } });
