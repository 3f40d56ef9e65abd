import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { motorErrorMessageKey } from "@/i18n/motor";
import { useStep } from "@/shell/navigation/useStep";
import { fontSizes, useTheme } from "@/theme";
import { Button, GuidePage, P, WizardPage } from "@/ui";
import { AdviceBox } from "../../errors/AdviceBox";

/** The faults of a leaf that found no stop. Its motor may turn the wrong way, so the motors are tested again first. */
const NO_STOP = [23, 24, 43, 44];

/** Why a run failed, and what to do before the next one. */
export function AutoLearnErrorScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigation, params } = useStep<"MotorAutoLearnError">();
  const { errorId, isSliding = false, alPhase } = params;
  const { message, advice } = motorErrorMessageKey(errorId ?? "UNKNOWN", {
    sliding: isSliding,
    phase: alPhase,
  });
  const redo = () => {
    if (!NO_STOP.includes(Number(errorId))) return navigation.goBack();
    navigation.navigate("MotorAutoLearnStart");
    navigation.navigate("AddMotorTest");
  };
  const adviceText = t(advice, { defaultValue: "" });
  return (
    <WizardPage title={t("motor:AUTOLEARN_WARNING_HEARDER")} goBack={navigation.goBack}>
      <GuidePage
        picture={isSliding ? "autoLearnErrorSliding" : "autoLearnError"}
        title={t("motor:AUTOLEARN_ERROR")}
        buttons={<Button title={t("motor:AUTOLEARN_REDO_BUTTON")} onPress={redo} />}
      >
        {errorId !== undefined && (
          <P style={styles.code} color={theme.neutral_medium}>
            {`${t("motor:ERROR_CODE_PREFIX")} : ${errorId}`}
          </P>
        )}
        <P>{t([...message, "motor:ERROR_UNKNOWN"])}</P>
        {adviceText !== "" && <AdviceBox>{adviceText}</AdviceBox>}
        <P>{t("motor:AUTOLEARN_ACTION_NEEDED_DONE")}</P>
      </GuidePage>
    </WizardPage>
  );
}

const styles = StyleSheet.create({ code: { fontSize: fontSizes.small } });
