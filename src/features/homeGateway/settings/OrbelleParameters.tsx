import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { DeleteObjectButton } from "@/device/page/DeleteObjectButton";
import { NameLine } from "@/device/page/NameLine";
import { useObjectDeletion } from "@/device/page/useObjectDeletion";
import { useStep } from "@/shell/navigation/useStep";
import { tellDeviceFailure } from "@/shell/tellFailure";
import { space, useTheme } from "@/theme";
import {
  type BottomSheetRef,
  DelayBottomSheetContent,
  HR,
  MyBottomSheet,
  type NumbersQuestion,
  SettingsLine,
  SettingsPage,
  translateQuestionDatas,
} from "@/ui";

const delayQuestion: NumbersQuestion = {
  question: "DELAY_QUESTION",
  answerType: "numbers",
  keyName: ["MINUTE"],
  answers: [5, 10, 15, 20, 30, 60],
};

/** The first page of a home gateway's settings: its name, its alert, and the line that changes its Wi-Fi. */
export function OrbelleParameters() {
  const { t } = useTranslation("orbelle");
  const { theme } = useTheme();
  const { navigation, params } = useStep<"AddOrbelleSettingsHome">();
  const { itemId = -1, unconnectedBleDevice } = params;
  const askToDelete = useObjectDeletion();
  const sheet: BottomSheetRef = useRef(null);
  const [question] = translateQuestionDatas<number>(t, "motor", [delayQuestion]);

  const closeSheet = () => sheet.current?.dismiss();
  const modifyDelay = async (minutes: number) => {
    closeSheet();
    // Nothing was chosen.
    if (!minutes) return;
    const setup = { gate_autoclose_delay: minutes * 1000 };
    if (!succeeded(await Api.sendSetup(itemId, setup))) tellDeviceFailure(itemId);
  };
  const openWifi = () => {
    if (unconnectedBleDevice) askToDelete();
    else navigation.navigate("AddOrbelleAdvancedParameters", { itemId });
  };

  return (
    <SettingsPage title={t("SETTINGS_PARAMETERS_HEADER")} goBack={navigation.goBack}>
      <NameLine itemId={itemId} />
      <HR color={theme.neutral_light} style={styles.line} />
      <SettingsLine
        title={t("SETTINGS_ALERT_OPEN_PORTAL_TITLE")}
        subTitle={t("SETTINGS_ALERT_OPEN_PORTAL_DESCRIPTION")}
        actionType="switch"
        value
      />
      <SettingsLine
        title={t("SETTINGS_ALERT_OPEN_PORTAL_DELAY")}
        displayText="le 12"
        fullTouchable
        callback={() => sheet.current?.present()}
      />
      <SettingsLine
        title={t("SETTINGS_PARAMETERS_WIFI_ACCESS")}
        actionType="navigate"
        fullTouchable
        callback={openWifi}
      />
      <View style={styles.delete}>
        <DeleteObjectButton />
      </View>
      <MyBottomSheet title={question?.question} myRef={sheet}>
        <DelayBottomSheetContent
          question={question}
          currentValue={Number.NaN}
          modify={modifyDelay}
          cancel={closeSheet}
        />
      </MyBottomSheet>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ line: { marginTop: space.m }, delete: { marginTop: space.xxl } });
