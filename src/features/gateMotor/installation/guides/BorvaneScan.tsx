import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { type ScanParams, ScanScreen } from "@/capabilities/boards/pages";
import { Illustration } from "@/icons";
import { useStep } from "@/shell/navigation/useStep";
import { useUser } from "@/shell/UserContext";
import { fontSizes, space } from "@/theme";
import { HTMLText } from "@/ui/html/HTMLText";
import { AdviceBox } from "../../errors/AdviceBox";

const styles = StyleSheet.create({
  advice: { gap: space.l },
  board: { height: 220 },
});

const reading = { base: { fontSize: fontSizes.name, lineHeight: 24 } };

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

/**
 * The pairing step. `ProblemOrNot` asks whether the jacks are at fault. A kit without jacks skips that page, so this
 * step notes that they aren't.
 */
export function BorvaneScan() {
  const { setAssCurrentProblem } = useUser();
  const { params } = useStep<ScanParams>();
  const noteProblem = (reference: string) => {
    if (!params.nextConditionModel?.includes(reference)) setAssCurrentProblem("not cylinder");
  };
  return <ScanScreen advice={Advice} onAdded={({ reference }) => noteProblem(reference)} />;
}
