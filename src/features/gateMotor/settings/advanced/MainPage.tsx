import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { keepOnboardingStatus, onboardingStatuses } from "@/capabilities/boards";
import { boardAddressOf, type MotorSetting } from "@/capabilities/boards/pages";
import type { RecordId } from "@/records/types";
import { useStep } from "@/shell/navigation/useStep";
import { useUser } from "@/shell/UserContext";
import { colors, space, useTheme } from "@/theme";
import {
  type BottomSheetRef,
  Button,
  DelayBottomSheetContent,
  MyBottomSheet,
  P,
  SettingsBody,
  SettingsLine,
  translateQuestionDatas,
} from "@/ui";
import { hasTwoLeaves } from "../../motorConfig";
import { autoCloseDelayQuestion } from "./autoCloseDelayQuestion";
import { closeByItself } from "./closeByItself";
import { SliderLine } from "./SliderLine";
import { SwitchLine } from "./SwitchLine";
import type { BoardSettingsView } from "./useBoardSettings";
import { useOutcomes } from "./useOutcomes";

interface MainPageProps {
  itemId: RecordId;
  board: BoardSettingsView;
  openMotorPage: () => void;
  learn: () => void;
}

/** The settings that are saved at once, and the lines that open all others. */
export function MainPage({ itemId, board, openMotorPage, learn }: MainPageProps) {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const { say, tell } = useOutcomes();
  const { isTester } = useUser();
  const { navigation, params } = useStep<"MotorSettingsAdvancedParameters">();
  const { uBle, statuses, shown, told, choicesOf, change } = board;
  const sheet: BottomSheetRef = useRef(null);

  /** Resolves to false if the board has kept its old value. */
  const set = async (setting: MotorSetting, value: number) => {
    const outcome = await change(setting, value);
    tell(outcome);
    return outcome !== "kept";
  };
  const setAutoClose = async (isWanted: boolean) => {
    const outcome = await uBle.keepLink(closeByItself(board, isWanted));
    if (outcome === "unknown") tell(outcome);
    if (outcome === "kept") say(t("AUTOCLOSE_SORRY_TITLE"), t("AUTOCLOSE_SORRY_DESCRIPTION"));
  };
  const modifyDelay = (seconds: number) => {
    sheet.current?.dismiss();
    if (seconds) set("GATE_AUTO_CLOSE_DELAY", seconds * 1000);
  };
  const openWifi = () =>
    navigation.navigate("MotorSettingsWifiParameters", {
      id: itemId,
      bluetoothMac: boardAddressOf(statuses) ?? params.bluetoothMac,
      updateWifi: true,
      mandatory: true,
    });
  const disconnectFromInternet = async () => {
    await uBle.disconnectWifi().catch(() => undefined);
    await keepOnboardingStatus(board, onboardingStatuses.UN_CONNECTED);
  };

  const [delayQuestion] = translateQuestionDatas<number>(t, "motor", autoCloseDelayQuestion.datas);
  const delay = Number(shown("GATE_AUTO_CLOSE_DELAY") || Number.NaN) / 1000;
  const [shortBlink = 0, longBlink = 0] = choicesOf("WARNING_PREBLINK_TIME");
  return (
    <SettingsBody>
      <View style={styles.start}>
        <P>{t("ADVANCED_PARAMETERS_DESCRIPTION")}</P>
        <Button title={t("ADVANCED_PARAMETERS_AUTO_LEARN_BUTTON")} onPress={learn} />
      </View>
      <SwitchLine
        board={board}
        setting="GATE_MODE"
        title={t("SETTINGS_SELF_CLOSING_MENU")}
        subTitle={t("SETTINGS_SELF_CLOSING_MENU_DESCRIPTION")}
        onSwitch={setAutoClose}
      />
      <SettingsLine
        title={t("SETTINGS_SELF_CLOSING_MENU_DELAY")}
        color={Number(shown("GATE_MODE")) === 0 ? theme.neutral_medium : colors.black}
        displayText={Number.isNaN(delay) ? "---" : `${delay} s`}
        fullTouchable
        callback={() => sheet.current?.present()}
      />
      <SettingsLine
        title={t("MOTOR_SETTINGS")}
        actionType="navigate"
        fullTouchable
        callback={openMotorPage}
      />
      <SwitchLine
        board={board}
        setting="PHOTOCELL_OPEN_CHECK"
        title={t("ADVANCED_PARAMETERS_PHOTOELECTRIC_SENSOR")}
        subTitle={t("ADVANCED_PARAMETERS_PHOTOELECTRIC_DESCRIPTION")}
        onSwitch={(isWanted) => set("PHOTOCELL_OPEN_CHECK", isWanted ? 1 : 0)}
      />
      {hasTwoLeaves(board.model) && (
        <SliderLine
          board={board}
          setting="MOTOR_DELAY2"
          title={t("ADVANCED_PARAMETERS_CLOSE_LAG")}
          subTitle={t("ADVANCED_PARAMETERS_CLOSE_LAG_DESCRIPTION")}
          onComplete={set}
        />
      )}
      <SwitchLine
        board={board}
        setting="WARNING_PREBLINK_TIME"
        on={longBlink}
        title={t("ADVANCED_PARAMETERS_FLASH_DELAY")}
        subTitle={t("ADVANCED_PARAMETERS_FLASH_DELAY_DESCRIPTION")}
        onSwitch={(isWanted) => set("WARNING_PREBLINK_TIME", isWanted ? longBlink : shortBlink)}
      />
      <SettingsLine
        title={t("WIFI_PARAMETERS_MENU")}
        actionType="navigate"
        fullTouchable
        callback={openWifi}
      />
      <SettingsLine
        title={t("HISTORY_MENU_TITLE")}
        actionType="navigate"
        fullTouchable
        callback={() => navigation.navigate("MotorHistory", { id: itemId })}
      />
      <SettingsLine title={t("BATTERY_LEVEL")} displayText={told("BOARD_BATTERY_LEVEL") || "---"} />
      <SettingsLine title={t("FIRMWARE_VERSION")} displayText={told("BOARD_FIRMWARE") || "---"} />
      {isTester && (
        <SettingsLine title={t("DISCONNECT_FROM_INTERNET")} fullTouchable callback={disconnectFromInternet} />
      )}
      <MyBottomSheet title={delayQuestion?.question} myRef={sheet}>
        <DelayBottomSheetContent
          question={delayQuestion}
          currentValue={delay}
          modify={modifyDelay}
          cancel={() => sheet.current?.dismiss()}
        />
      </MyBottomSheet>
    </SettingsBody>
  );
}

const styles = StyleSheet.create({ start: { gap: space.xl, marginBottom: space.m } });
