import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { boardAddressOf, useBleWizard } from "@/capabilities/boards/pages";
import { DeleteObjectButton } from "@/device/page/DeleteObjectButton";
import { NameLine } from "@/device/page/NameLine";
import { useObject } from "@/device/useObject";
import { pictograms } from "@/icons";
import { presentStatuses } from "@/records/presentStatuses";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { HR, P, SettingsLine, SettingsPage } from "@/ui";
import { useDialog } from "@/ui/modal/useDialog";
import { NearQuestion } from "./NearQuestion";

/**
 * The first page of a gate's settings: its name, and the lines that open its remote controls and its board's settings.
 */
export function MotorParameters() {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const dialog = useDialog();
  const uBle = useBleWizard();
  const { navigation, params } = useStep<"AddMotorSettingsHome">();
  const { itemId = -1, unconnectedBleDevice } = params;
  const { statuses = {}, objectDatas } = useObject(itemId);
  const [showsRealName, setShowsRealName] = useState(false);

  const openRemotes = () =>
    navigation.navigate("MotorSettingsRemoteController", {
      id: itemId,
      bluetoothMac: boardAddressOf(statuses) ?? params.bluetoothMac,
    });
  const showConfirmNear = async () => {
    const state = await uBle.checkDeviceBlueTooth();
    if (["unauthorized", "refused"].includes(state) || !navigation.isFocused()) return;
    const isNear = await dialog.show<boolean>((answer) => (
      <NearQuestion uBle={uBle} isBluetoothOn={state === "on"} onAnswer={answer} />
    ));
    if (isNear) navigation.navigate("MotorSettingsAdvancedParameters", { itemId });
  };

  const firmware = statuses.board_firmware;
  const model = statuses.board_model;
  return (
    <SettingsPage title={t("SETTINGS_PARAMETERS_HEADER")} goBack={navigation.goBack}>
      <NameLine itemId={itemId} />
      <HR color={theme.neutral_light} style={styles.line} />
      <SettingsLine
        title={t("SETTINGS_REMOTE_CONTROLLER_MENU")}
        actionType="navigate"
        fullTouchable
        callback={openRemotes}
      />
      <SettingsLine
        title={t("SETTINGS_ADVANCED_PARAMETERS")}
        actionType="navigate"
        fullTouchable
        callback={showConfirmNear}
      />
      {!unconnectedBleDevice && (
        <SettingsLine
          title={t("WIFI_PARAMETER_SIGNAL")}
          displayText={String(presentStatuses(objectDatas)?.wifi_signal || "...")}
          rightIcon={<pictograms.wifi size={24} color={theme.neutral_dark} />}
        />
      )}
      {firmware ? <SettingsLine title={t("FIRMWARE_VERSION")} displayText={String(firmware)} /> : null}
      {model ? (
        <SettingsLine
          title={t("BOARD_MODEL")}
          displayText={String(model)}
          fullTouchable
          callback={() => setShowsRealName(true)}
        />
      ) : null}
      {showsRealName && (
        <View style={styles.realName}>
          <P color={theme.neutral_dark}>RealName</P>
          <P selectable>{objectDatas?.realName}</P>
        </View>
      )}
      <View style={styles.delete}>
        <DeleteObjectButton />
      </View>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: space.m },
  realName: { paddingVertical: space.m },
  delete: { marginTop: space.xxl },
});
