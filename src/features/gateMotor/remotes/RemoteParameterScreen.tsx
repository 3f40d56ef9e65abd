import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { BleCheckScreen, useBleWizard } from "@/capabilities/boards/pages";
import { useObject } from "@/device/useObject";
import { useStep } from "@/shell/navigation/useStep";
import { space, useTheme } from "@/theme";
import { Button, SettingsBody, SettingsLine, WizardPage } from "@/ui";

/** The menu for a gate's remote controls. It opens once the gate's board is connected. */
export function RemoteParameterScreen() {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const uBle = useBleWizard();
  const { navigation, params } = useStep<"MotorSettingsRemoteControllerList">();
  const uObject = useObject(params.id ?? -1);
  // If the link is lost later, the page that needs it says so.
  const [hasConnected, setConnected] = useState(uBle.isConnected);
  if (uBle.isConnected && !hasConnected) setConnected(true);

  const open = (page: "Add" | "Delete") =>
    navigation.navigate(`MotorSettingsRemoteController${page}`, { itemId: params.id });
  return (
    <WizardPage title={t("REMOTE_CONTROLLER_HEADER")} goBack={navigation.goBack}>
      {hasConnected ? (
        <SettingsBody>
          <SettingsLine
            title={t("REMOTE_NEW")}
            actionType="navigate"
            fullTouchable
            callback={() => open("Add")}
          />
          <View style={styles.delete}>
            <Button
              altStyle
              titleColor={theme.critical_dark}
              title={t("REMOTE_DELETE_ALL")}
              onPress={() => open("Delete")}
            />
          </View>
        </SettingsBody>
      ) : (
        <BleCheckScreen uBle={uBle} uObject={uObject} address={params.bluetoothMac} />
      )}
    </WizardPage>
  );
}

const styles = StyleSheet.create({ delete: { marginTop: space.xxl } });
