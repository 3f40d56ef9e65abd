import { StackActions } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { Pressable, StyleSheet, View } from "react-native";
import { AnimationPlayer } from "@/animations";
import { wifiAnimation } from "@/animations/documents";
import { useObject } from "@/device/useObject";
import { Illustration, pictograms } from "@/icons";
import type { RecordId } from "@/records/types";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { useStep } from "@/shell/navigation/useStep";
import { useTheme } from "@/theme";
import { Button, FormInput, GuidePage, ModalContainer, P, WizardPage } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";
import { BleCheckScreen } from "../board/BleCheckScreen";
import { onboardingStatuses } from "../board/onboardingStatuses";
import { useBleWizard } from "../wizard/BleWizardContext";
import { NetworkPicker } from "./NetworkPicker";
import { useBoardNetworks } from "./useBoardNetworks";
import { useJoinWifi } from "./useJoinWifi";

/** The user reads that it worked before the next page comes. */
const SUCCESS_TIME = 2000;

type Flag = boolean | 0 | 1;

interface WifiSetupProps {
  /** Switches the board's Bluetooth off once the board is online. */
  removeBluetoothOnConnect?: boolean;
  /** The step can't be skipped. */
  mandatory?: Flag;
  /** How many screens the back arrow leaves. */
  popBack?: number;
}

interface WifiSetupParams extends WifiSetupProps {
  /** The board is installed already and changes its network. */
  updateWifi: Flag;
  isWizard: Flag;
  /** An installed gate whose board the cloud has never heard. */
  unconnectedBleDevice: Flag;
  id: RecordId;
  itemId: RecordId;
  next: string | false;
  closeBlueTooth: Flag;
  bluetoothMac: string;
  deviceRef: string;
  /** A product number: its networks may be typed by hand. */
  type: string;
}

/** Gives a board the home's Wi-Fi, over Bluetooth. */
export function WifiSetupPageScreen(props: WifiSetupProps) {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const modal = useGlobalModal();
  const leaveWizard = useLeaveWizard();
  const uBle = useBleWizard();
  const { navigation, params } = useStep<WifiSetupParams>();
  const { next, bluetoothMac, deviceRef, updateWifi, isWizard, unconnectedBleDevice } = params;
  const mandatory = params.mandatory ?? props.mandatory;
  const popBack = params.popBack ?? props.popBack;
  const itemId = params.id || params.itemId || uBle.resumeItemId;
  const uObject = useObject(itemId ?? -1);

  const [page, setPage] = useState<"network" | "password">("network");
  const [ssid, setSsid] = useState("");
  const [password, setPassword] = useState("");
  const findNetworks = useBoardNetworks();
  const { stage, join, startOver } = useJoinWifi({
    board: bluetoothMac && deviceRef ? { id: bluetoothMac, name: deviceRef } : undefined,
    closesBluetooth: Boolean(props.removeBluetoothOnConnect || params.closeBlueTooth),
  });

  const showNetworks = () => {
    modal.setContent(
      <NetworkPicker
        findNetworks={findNetworks}
        selected={ssid || undefined}
        onClose={modal.close}
        onChoose={(chosen) => {
          setSsid(chosen);
          modal.close();
        }}
        onTyped={
          params.type
            ? (typedSsid, typedPassword) => {
                modal.close();
                join(typedSsid, typedPassword);
              }
            : undefined
        }
      />,
      { type: "centered" },
    );
    modal.open();
  };

  const endHere = () => {
    uBle.disconnectDevice();
    modal.close();
    if (updateWifi) navigation.goBack();
    else leaveWizard();
  };
  const askToSkip = () => {
    modal.setContent(
      <ModalContainer
        hideCloseButton
        title={t("WIFI_POPUP_TITLE")}
        description={t("WIFI_POPUP_BODY")}
        illustration={<Illustration name="wifiWarning" />}
        illustrationPos="afterDescription"
        buttons={[
          { label: t("WIFI_POPUP_BUTTON_OK"), callback: modal.close },
          { label: t("IGNORE_BUTTON"), altStyle: true, noBorder: true, callback: endHere },
        ]}
      />,
      { type: "centered" },
    );
    modal.open();
  };

  const tellFailure = useEffectEvent(async () => {
    const onGoToStart = () => {
      setPage("network");
      startOver();
    };
    if (typeof itemId === "number") {
      uObject.execute("SET_ONBOARDING_STATUS_VALUE", {
        mArgs: [{ name: "statusValue", value: onboardingStatuses.WIFI_FAILED, type: "TEXT" }],
      });
    }
    modal.setContent(
      <ModalContainer
        hideCloseButton
        title={t("WIFI_AUTH_FAILED")}
        description={t("WIFI_AUTH_FAILED_MESSAGE")}
        illustration={<Illustration name="wifiWarning" />}
        illustrationPos="afterDescription"
        buttons={[{ label: t("translation:OK"), callback: modal.cancel }]}
      />,
      { type: "centered" },
      onGoToStart,
    );
    modal.open();
  });
  const goOn = useEffectEvent(() => {
    if (next && !unconnectedBleDevice) navigation.navigate(next, params);
    else if (isWizard || unconnectedBleDevice) leaveWizard();
  });
  useEffect(() => {
    if (stage === "failed") tellFailure();
    if (stage !== "joined") return;
    const timer = setTimeout(goOn, SUCCESS_TIME);
    return () => clearTimeout(timer);
  }, [stage]);

  // A board that comes back is asked for its networks, not for the password that was being typed.
  const isAway = stage === "idle" && !uBle.isConnected;
  useEffect(() => {
    if (isAway) setPage("network");
  }, [isAway]);

  const goBack = () => {
    if (popBack) navigation.dispatch(StackActions.pop(popBack));
    else navigation.goBack();
  };

  const content = () => {
    if (isAway) {
      return <BleCheckScreen uBle={uBle} uObject={uObject} model={deviceRef} address={bluetoothMac} />;
    }
    if (stage === "joined") {
      return (
        <GuidePage picture="success">
          <View
            style={[styles.box, { backgroundColor: theme.success_light, borderColor: theme.success_medium }]}
          >
            <pictograms.check size={24} color={theme.success_medium} />
            <P style={styles.boxText}>{t("WIFI_CONNECTION_SUCCESS")}</P>
          </View>
        </GuidePage>
      );
    }
    if (stage !== "idle") {
      return (
        <GuidePage
          centered
          picture={<AnimationPlayer source={wifiAnimation} />}
          title={t("WIFI_CONNECTING")}
          body={t("WIFI_CONNECTING_MESSAGE")}
        />
      );
    }
    if (page === "password") {
      return (
        <GuidePage
          title={t("WIFI_PASSWORD_TITLE", { networkName: ssid })}
          buttons={<Button title={t("WIFI_CONNECT_BUTTON")} onPress={() => join(ssid, password)} />}
        >
          <FormInput
            name="password"
            placeholder={t("translation:Enter password")}
            value={password}
            onChangeText={setPassword}
            color={theme.neutral_dark}
            bgColor="white"
            iconColor={theme.neutral_dark}
            secureTextEntry
            passwordToggle
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
          />
        </GuidePage>
      );
    }
    return (
      <GuidePage
        picture="wifiChoice"
        title={t("WIFI_CHOOSE_NETWORK_TITLE")}
        buttons={
          <>
            {ssid !== "" && (
              <>
                <Button title={t("WIFI_BUTTON_OK")} onPress={() => setPage("password")} />
                <Button altStyle title={t("WIFI_BUTTON_CHANGE_NETWORK")} onPress={showNetworks} />
              </>
            )}
            {!mandatory && <Button altStyle noBorder title={t("IGNORE_BUTTON")} onPress={askToSkip} />}
          </>
        }
      >
        <Pressable
          accessibilityRole="button"
          style={[styles.box, { borderColor: theme.neutral_medium }]}
          onPress={showNetworks}
        >
          <pictograms.wifi size={24} color={theme.neutral_dark} />
          <P style={styles.boxText}>{ssid || t("WIFI_CHOOSE_NETWORK")}</P>
        </Pressable>
      </GuidePage>
    );
  };

  const isJoining = stage === "joining" || stage === "failed";
  return (
    <WizardPage title={t("WIFI_HEADER_TITLE")} goBack={isJoining ? undefined : goBack}>
      {content()}
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  boxText: { flex: 1, fontSize: 16 },
});
