import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { pictograms } from "@/icons";
import { colors } from "@/theme";
import { PressArea } from "../press/PressArea";

/** The close control in the top right corner of a modal card. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <PressArea
      onPress={onPress}
      reach={10}
      style={styles.corner}
      testID="modal-close"
      accessibilityLabel={t("CLOSE")}
    >
      <pictograms.closeCircle size={24} color={colors.black} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  corner: { alignSelf: "flex-end", width: 24, height: 24 },
});
