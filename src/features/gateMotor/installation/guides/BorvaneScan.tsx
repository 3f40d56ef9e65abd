import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { ScanScreen } from "@/capabilities/boards/pages";
import { Illustration } from "@/icons";
import { HTMLText } from "@/ui/html/HTMLText";
import { AdviceBox } from "../../errors/AdviceBox";

const styles = StyleSheet.create({
  advice: { gap: 16 },
  board: { height: 220 },
});

const reading = { base: { fontSize: 18, lineHeight: 24 } };

/** How to make a gate's board findable. */
function Advice() {
  const { t } = useTranslation("motor");
  return (
    <View style={styles.advice}>
      <AdviceBox>
        <HTMLText source={`<p>${t("BLE_NOT_FOUND_HELP_MORE")}</p>`} styles={reading} />
      </AdviceBox>
      <HTMLText source={`<p>${t("BLE_NOT_FOUND_HELP")}</p>`} styles={reading} />
      <View style={styles.board}>
        <Illustration name="controlBoard" />
      </View>
    </View>
  );
}

export const BorvaneScan = () => <ScanScreen advice={Advice} />;
