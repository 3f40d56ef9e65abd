import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { useStep } from "@/shell/navigation/useStep";
import { space } from "@/theme";
import { Answers, H2, SettingsPage, translateQuestionDatas } from "@/ui";
import { autoCloseDelayQuestion } from "../advanced/autoCloseDelayQuestion";

/** Asks how long the gate stays open. Nothing leads here: the advanced settings ask this in a sheet. */
export function DelayParameterScreen({ questionIndex = 0 }: { questionIndex?: number }) {
  const { t } = useTranslation();
  const { navigation } = useStep();
  const datas = translateQuestionDatas(t, "motor", autoCloseDelayQuestion.datas)[questionIndex];
  return (
    <SettingsPage title={t("motor:SETTINGS_SELF_CLOSING_MENU_DELAY")} goBack={navigation.goBack}>
      <View style={{ gap: space.l }}>
        <H2>{datas?.question}</H2>
        <Answers datas={datas} />
      </View>
    </SettingsPage>
  );
}
