import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { useStep } from "@/shell/navigation/useStep";
import { space } from "@/theme";
import { Answers, Button, H1, H2, P, SettingsPage, translateQuestionDatas } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";

const shareQuestion = {
  question: "SETTINGS_SHARE_ANSWER_QUESTION",
  answers: [1, 2, 3, 4].map((number) => ({
    label: `SETTINGS_SHARE_ANSWER_${number}`,
    value: `resp_${number}`,
  })),
};

/** Sharing the gate by a code. Nothing leads here, because the cloud has no such codes yet. */
export function ShareParameterScreen({ questionIndex = 0 }: { questionIndex?: number }) {
  const { t } = useTranslation();
  const dialog = useDialog();
  const { navigation } = useStep();
  const datas = translateQuestionDatas(t, "motor", [shareQuestion])[questionIndex];
  const showCode = () =>
    dialog.choose({
      title: t("motor:GENERATE_CODE_POPUP_TITLE"),
      body: t("motor:GENERATE_CODE_POPUP_DESCRIPTION"),
      choices: [
        { label: t("motor:GENERATE_CODE_POPUP_BUTTON_COPY"), value: "copy" },
        { label: t("motor:GENERATE_CODE_POPUP_BUTTON_SHARE"), value: "share", altStyle: true },
      ],
    });
  return (
    <SettingsPage title={t("motor:SHARE_HEADER")} goBack={navigation.goBack}>
      <View style={{ gap: space.l }}>
        <H1>{t("motor:SHARE_WITH_CODE")}</H1>
        <P>{t("motor:SHARE_WITH_CODE_DESCRIPTION")}</P>
        <H2>{datas?.question}</H2>
        <Answers datas={datas} />
        <Button title={t("motor:GENERATE_CODE")} onPress={showCode} />
      </View>
    </SettingsPage>
  );
}
